/** The steps of `payOrConfirm` that differ between the ways of buying. */
export interface PurchaseSteps<Purchase> {
  /** The price on the screen, in øre. */
  shownPrice: number;
  getPrice: (purchase: Purchase) => number;
  /** Resolves with an order that was begun earlier, if it may have been paid or confirmed unnoticed. */
  findBegun: () => Promise<Purchase | undefined>;
  /** Makes or reserves the order. Resolves with undefined if the traveller was led elsewhere. */
  prepare: () => Promise<Purchase | undefined>;
  showNewPrice: (purchase: Purchase) => void;
  /** Opens a step that is needed before the payment. Returns false if there is none. */
  openMissingStep?: ((purchase: Purchase) => boolean) | undefined;
  /** Confirms a free order. An earlier confirmation may have worked although its answer got lost. */
  confirm: (purchase: Purchase) => Promise<void>;
  /** Opens the checkout, which first checks an order that was begun earlier. */
  openCheckout: (purchase: Purchase) => void;
}

/**
 * Leads from the press of the pay button to the ticket. Nothing is paid twice or at another price than the one on the
 * screen, and free orders skip the checkout. Rejects if a step fails.
 */
export async function payOrConfirm<Purchase>(steps: PurchaseSteps<Purchase>): Promise<void> {
  const begun = await steps.findBegun();
  const purchase = begun ?? (await steps.prepare());
  if (!purchase) return;
  const price = steps.getPrice(purchase);
  if (!begun) {
    if (price !== steps.shownPrice) return steps.showNewPrice(purchase);
    if (steps.openMissingStep?.(purchase)) return;
  }
  if (price === 0) await steps.confirm(purchase);
  else steps.openCheckout(purchase);
}
