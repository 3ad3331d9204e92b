import { randomInt } from 'node:crypto';
import { HttpError } from '../router.ts';
import type { World } from '../world.ts';
import type { BoughtAddon, PlaceKind, Ticket } from './journeyPrices.ts';
import type { PeriodPurchase } from './periodSales.ts';

export type OrderStatus = 'NEW' | 'INITIATED' | 'PAYMENT_IN_PROGRESS' | 'PAID' | 'COMPLETED' | 'DELETED' | 'EXPIRED';

export interface Segment {
  id: string;
  ticket: Ticket;
  /** On the segment's one leg. */
  place: PlaceKind | undefined;
  /** Of those places that are sold by the compartment. */
  compartments: number;
  /** From a kind of choice to what was picked. */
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
  /** What it costs beside the ticket, in øre. */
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
  /** When it ends by itself, unless it is paid. */
  expires: Date;
  /** What it costs now: in øre. */
  value: number;
  currency: string;
  /** One list a direction. */
  journeys: Segment[][];
  travellers: Traveller[];
  /** Whether a discount period begins with it. */
  startsStepfare?: boolean;
  /** What is bought in place of journeys. */
  period?: PeriodPurchase;
}

interface Sales {
  orders: Map<string, Order>;
  /** From a price configuration's id to what it buys. */
  tickets: Map<string, Ticket>;
  /** Orders whose owner wanted to delete them after paying. */
  refusedDeletions: string[];
  /** Every journey costs 149, 199 or 249 kr, the last sold out. */
  fixedPrices?: boolean;
  isFree?: boolean;
  soldOutAt?: 'creation' | 'reservation';
  /** What every order costs once it is reserved. */
  reservedValue?: number;
  /** Offers lead to the older way of buying. */
  isOlderFlow?: boolean;
  /** The older way of buying asks for the very seat, too. */
  hasOlderSeatStep?: boolean;
  /** What the seat map does instead of its work. */
  seatMapFault?: 'silent' | 'error' | 'errorWithMessage' | 'noJson' | 'reload' | 'otherOrigin';
}

const salesOfWorlds = new WeakMap<World, Sales>();

export function getSales(world: World): Sales {
  const known = salesOfWorlds.get(world) ?? { orders: new Map(), tickets: new Map(), refusedDeletions: [] };
  salesOfWorlds.set(world, known);
  return known;
}

/** None that can be taken for another. */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export const createId = (): string =>
  [1, 2, 3].map(() => [1, 2, 3].map(() => LETTERS[randomInt(LETTERS.length)]).join('')).join('-');

const MINUTES_TO_PAY = 20;

/** Of an order that is made now. */
export const getEndOfPayment = (world: World): Date => new Date(world.now().getTime() + MINUTES_TO_PAY * 60_000);

/** Milliseconds. */
export const getBeginning = ({ expires }: Order): number => expires.getTime() - MINUTES_TO_PAY * 60_000;

export const isPaid = ({ status }: Order): boolean => status === 'PAID' || status === 'COMPLETED';

/** Somebody's own order, or one that is nobody's yet, its status as of now. */
export function findOrder(world: World, id: string | undefined, userId: string | undefined): Order {
  const order = getSales(world).orders.get(id ?? '');
  const isNobodys = order?.userId === '';
  if (!userId && !isNobodys) throw new HttpError(401, 'Logg inn først');
  if (!order || !(isNobodys || order.userId === userId)) throw new HttpError(404, 'Bestillingen finnes ikke');
  if (!isPaid(order) && order.status !== 'DELETED' && world.now() > order.expires) order.status = 'EXPIRED';
  return order;
}

/** An order belongs to whoever pays for it. */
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
