import { type Call, HttpError } from '../router.ts';
import type { World } from '../world.ts';
import { type EarnedDiscount, getSum } from './journeyPrices.ts';
import { createId, getEndOfPayment, getSales, type Order } from './orderStore.ts';

export interface PricedPassenger {
  passengerType: string;
  passengerCategory: string;
  productDescription: string;
  amountInOere: number;
  discountInfos: EarnedDiscount[] | null;
}

/** An extra that is sold with a season ticket. */
export interface Supplement {
  supplementType: 'SEAT_RESERVATION' | 'ZONE_SUPPLEMENT';
  description: string;
  price: number;
}

interface DurationDetails {
  /** Missing if no unit fits. */
  duration?: string;
  durationInMinutes: number;
}

const MINUTES_OF_DAY = 24 * 60;
const durationNames: Record<number, string> = { 1: 'DAY', 7: 'WEEK', 30: 'MONTH', 365: 'YEAR' };

export const describeDays = (days: number): DurationDetails => ({
  ...(durationNames[days] && { duration: durationNames[days] }),
  durationInMinutes: days * MINUTES_OF_DAY,
});

/** A zone or period ticket in the format of offers and orders. */
export interface PeriodProduct {
  id: string;
  operator: string;
  operatorName: string;
  description: string;
  validFrom: string;
  durationDetails?: DurationDetails;
  zoneData: { description: string; from: string; to: string; fromId: string; toId: string };
  priceOptions: { amountInOere: number; details: PricedPassenger[] }[];
  /** In an offer all available extras, in an order the chosen ones. */
  supplementProducts?: (Supplement & { id: string })[];
  [more: string]: unknown;
}

/** A purchase that becomes a ticket once it is paid. */
export interface PeriodPurchase {
  product: PeriodProduct;
  minutes: number;
  isForOthers: boolean;
  /** The number of rides of a flex ticket. */
  rides?: number;
  /** Norwegian kroner when left out. */
  currency?: 'SEK';
  /** The user who asked for the price; empty if nobody was signed in. */
  pricedFor: string;
  /** The number of the future ticket. */
  ticketId: string;
}

/** A product before a user has asked for its price. */
export type OnSale = Omit<PeriodPurchase, 'ticketId' | 'pricedFor'>;

interface PeriodSales {
  /** By product id, with which anybody can order. */
  offers: Map<string, Omit<PeriodPurchase, 'ticketId'>>;
  /** How much more an order costs than the search said, in øre. */
  surcharge: number;
}

const salesOfWorlds = new WeakMap<World, PeriodSales>();

export function getPeriodSales(world: World): PeriodSales {
  const known = salesOfWorlds.get(world) ?? { offers: new Map(), surcharge: 0 };
  salesOfWorlds.set(world, known);
  return known;
}

export function offerProduct({ world, userId = '' }: Pick<Call, 'world' | 'userId'>, offer: OnSale): PeriodProduct {
  getPeriodSales(world).offers.set(offer.product.id, { ...offer, pricedFor: userId });
  return offer.product;
}

interface SeasonChoice {
  /** Season tickets only get their start with the order. */
  validFrom?: string;
  /** Ids of the chosen extras. */
  supplementProducts?: string[];
}

/** Creates an order with a product instead of journeys. That works without signing in. */
export function createPeriodOrder(
  world: World,
  productId: unknown,
  userId = '',
  { validFrom, supplementProducts: wanted = [] }: SeasonChoice = {},
): Order {
  const { offers, surcharge } = getPeriodSales(world);
  const offer = offers.get(String(productId));
  if (!offer) throw new HttpError(404, 'Prisen finnes ikke lenger. Søk på nytt.');
  const [option] = offer.product.priceOptions;
  const supplementProducts = (offer.product.supplementProducts ?? []).filter(({ id }) => wanted.includes(id));
  const product = { ...offer.product, validFrom: validFrom ?? offer.product.validFrom, supplementProducts };
  const order: Order = {
    id: createId(),
    userId,
    status: 'NEW',
    expires: getEndOfPayment(world),
    value: (option?.amountInOere ?? 0) + getSum(supplementProducts.map(({ price }) => price)) + surcharge,
    currency: 'NOK',
    journeys: [],
    travellers: [],
    period: { ...offer, product, ticketId: createId() },
  };
  if (offer.currency) order.currency = offer.currency;
  getSales(world).orders.set(order.id, order);
  return order;
}
