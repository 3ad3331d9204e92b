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

/** What is bought along with a season ticket. */
export interface Supplement {
  supplementType: 'SEAT_RESERVATION' | 'ZONE_SUPPLEMENT';
  description: string;
  price: number;
}

interface DurationDetails {
  /** Left out where none of the names fits. */
  duration?: string;
  durationInMinutes: number;
}

const MINUTES_OF_DAY = 24 * 60;
const durationNames: Record<number, string> = { 1: 'DAY', 7: 'WEEK', 30: 'MONTH', 365: 'YEAR' };

export const describeDays = (days: number): DurationDetails => ({
  ...(durationNames[days] && { duration: durationNames[days] }),
  durationInMinutes: days * MINUTES_OF_DAY,
});

/** A zone or period ticket as offers and orders name it. */
export interface PeriodProduct {
  id: string;
  operator: string;
  operatorName: string;
  description: string;
  validFrom: string;
  durationDetails?: DurationDetails;
  zoneData: { description: string; from: string; to: string; fromId: string; toId: string };
  priceOptions: { amountInOere: number; details: PricedPassenger[] }[];
  /** On offer, or in an order those that are part of it. */
  supplementProducts?: (Supplement & { id: string })[];
  [more: string]: unknown;
}

/** What becomes a ticket once it is paid. */
export interface PeriodPurchase {
  product: PeriodProduct;
  minutes: number;
  isForOthers: boolean;
  /** Of a flex ticket. */
  rides?: number;
  /** Norwegian kroner when left out. */
  currency?: 'SEK';
  /** Who asked for its price; empty for somebody who was signed out. */
  pricedFor: string;
  /** Of the ticket, which has a number of its own. */
  ticketId: string;
}

/** Before somebody asks for its price. */
export type OnSale = Omit<PeriodPurchase, 'ticketId' | 'pricedFor'>;

interface PeriodSales {
  /** Whoever names an id can order it. */
  offers: Map<string, Omit<PeriodPurchase, 'ticketId'>>;
  /** Øre by which orders are dearer than the search has said. */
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
  /** Season tickets are told their start with the order. */
  validFrom?: string;
  /** Ids. */
  supplementProducts?: string[];
}

/** An order like those of journeys, with a product in their place. Nobody has to sign in for it. */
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
