import { randomInt } from 'node:crypto';
import { HttpError } from '../router.ts';
import type { World } from '../world.ts';
import type { BoughtAddon, PlaceKind, Ticket } from './journeyPrices.ts';
import type { PeriodPurchase } from './periodSales.ts';

export type OrderStatus = 'NEW' | 'INITIATED' | 'PAYMENT_IN_PROGRESS' | 'PAID' | 'COMPLETED' | 'DELETED' | 'EXPIRED';

export interface Segment {
  id: string;
  ticket: Ticket;
  /** The place on the segment's only leg. */
  place: PlaceKind | undefined;
  /** Only more than 1 for places that are sold as compartments. */
  compartments: number;
  /** The selected values by type of choice. */
  wishes: Record<string, string>;
  addons: BoughtAddon[];
  seats: Seat[];
}

export interface Seat {
  type: 'TRAIN' | 'BUS';
  carNumber?: number;
  /** On buses with the letter, such as "14C". */
  seatNumber: number | string;
  seatFloorNumber?: number;
  /** The extra price of this seat, in øre. */
  price?: number;
}

export interface Traveller {
  id: string;
  mainTraveller: boolean;
  canBeMainTraveller: boolean;
  categoryName: string;
  [told: string]: unknown;
}

/** A purchase, from the first chosen ticket on. */
export interface Order {
  id: string;
  /** Empty until somebody pays: zone and period tickets can be ordered without a sign-in. */
  userId: string;
  status: OrderStatus;
  /** When the order ends if it isn't paid. */
  expires: Date;
  /** The current price, in øre. */
  value: number;
  currency: string;
  /** One list for each direction. */
  journeys: Segment[][];
  travellers: Traveller[];
  /** Whether a discount period begins with this order. */
  startsStepfare?: boolean;
  /** The product that is bought instead of journeys, such as a season ticket. */
  period?: PeriodPurchase;
}

interface Sales {
  orders: Map<string, Order>;
  /** The offered tickets by their price configuration's id. */
  tickets: Map<string, Ticket>;
  /** Orders that the app tried to delete after they were paid. */
  refusedDeletions: string[];
  /** Every ride costs 149, 199 or 249 kr. The ticket for 249 kr is sold out. */
  fixedPrices?: boolean;
  isFree?: boolean;
  soldOutAt?: 'creation' | 'reservation';
  /** The price to which every order changes when it is reserved. */
  reservedValue?: number;
  /** Whether offers lead to the older way of buying. */
  isOlderFlow?: boolean;
  /** Whether the older way of buying also has a step for picking seats. */
  hasOlderSeatStep?: boolean;
  /** How the seat map fails. */
  seatMapFault?: 'silent' | 'error' | 'errorWithMessage' | 'noJson' | 'reload' | 'otherOrigin';
}

const salesOfWorlds = new WeakMap<World, Sales>();

export function getSales(world: World): Sales {
  const known = salesOfWorlds.get(world) ?? { orders: new Map(), tickets: new Map(), refusedDeletions: [] };
  salesOfWorlds.set(world, known);
  return known;
}

/** Leaves out letters and digits that look alike. */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export const createId = (): string =>
  [1, 2, 3].map(() => [1, 2, 3].map(() => LETTERS[randomInt(LETTERS.length)]).join('')).join('-');

const MINUTES_TO_PAY = 20;

/** The deadline of an order that is created now. */
export const getEndOfPayment = (world: World): Date => new Date(world.now().getTime() + MINUTES_TO_PAY * 60_000);

/** When the order was created, in milliseconds. */
export const getBeginning = ({ expires }: Order): number => expires.getTime() - MINUTES_TO_PAY * 60_000;

export const isPaid = ({ status }: Order): boolean => status === 'PAID' || status === 'COMPLETED';

/** Finds an order that belongs to the user or to nobody yet, and updates its status. */
export function findOrder(world: World, id: string | undefined, userId: string | undefined): Order {
  const order = getSales(world).orders.get(id ?? '');
  const isNobodys = order?.userId === '';
  if (!userId && !isNobodys) throw new HttpError(401, 'Logg inn først');
  if (!order || !(isNobodys || order.userId === userId)) throw new HttpError(404, 'Bestillingen finnes ikke');
  if (!isPaid(order) && order.status !== 'DELETED' && world.now() > order.expires) order.status = 'EXPIRED';
  return order;
}

/** Paying for an order makes it the user's. */
export function findOrderToPay(world: World, id: string | undefined, userId: string | undefined): Order {
  if (!userId) throw new HttpError(401, 'Logg inn først');
  const order = findOpenOrder(world, id, userId);
  order.userId = userId;
  return order;
}

/** An order that can still be changed or paid. */
export function findOpenOrder(world: World, id: string | undefined, userId: string | undefined): Order {
  const order = findOrder(world, id, userId);
  if (isPaid(order)) throw new HttpError(409, 'Bestillingen er betalt');
  if (order.status === 'EXPIRED') throw new HttpError(410, 'Bestillingen er utløpt. Start på nytt.');
  if (order.status === 'DELETED') throw new HttpError(410, 'Bestillingen er slettet');
  return order;
}
