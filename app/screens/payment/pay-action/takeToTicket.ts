/** What differs between the ways of buying, on the road that all of them take. */
export interface RoadToTicket<Purchase> {
  /** What the screen says that it costs, in øre. */
  shownPrice: number;
  getPrice: (purchase: Purchase) => number;
  /** Gives what was begun before, when it may have been paid or confirmed without anybody knowing. */
  findBegun: () => Promise<Purchase | undefined>;
  /** Makes or reserves the order. Gives nothing when that has led the traveller elsewhere. */
  prepare: () => Promise<Purchase | undefined>;
  showNewPrice: (purchase: Purchase) => void;
  /** Opens what must be told before the payment, and gives whether there is anything. */
  openMissingStep?: ((purchase: Purchase) => boolean) | undefined;
  /** Of what costs nothing. It may have been confirmed before, and the answer got lost. */
  confirm: (purchase: Purchase) => Promise<void>;
  /** It asks an order that was begun before, and leads home or back. */
  openCheckout: (purchase: Purchase) => void;
}

/**
 * From the press of the pay button to the ticket. Nothing is paid twice or at another price than the one on the screen, and
 * what costs nothing never meets a checkout. Rejects with what went wrong on the way.
 */
export async function takeToTicket<Purchase>(road: RoadToTicket<Purchase>): Promise<void> {
  const begun = await road.findBegun();
  const purchase = begun ?? (await road.prepare());
  if (!purchase) return;
  const price = road.getPrice(purchase);
  if (!begun) {
    if (price !== road.shownPrice) return road.showNewPrice(purchase);
    if (road.openMissingStep?.(purchase)) return;
  }
  if (price === 0) await road.confirm(purchase);
  else road.openCheckout(purchase);
}
