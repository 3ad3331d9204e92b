import { randomUUID } from 'node:crypto';
import { HttpError } from '../router.ts';
import type { World } from '../world.ts';

/** Money that was taken. */
export interface Charge {
  orderId: string;
  /** In øre. */
  value: number;
  currency: string;
}

/** Money that was given back for a cancelled trip. */
interface Refund extends Charge {
  itineraryId: string | undefined;
}

/** A payment that was begun. The order's next attempt replaces it. */
export interface Attempt {
  id: string;
  orderId: string;
  value: number;
  currency: string;
  isOpen: boolean;
  /** Where the bank's page sends the traveller afterwards. */
  returnUrl?: string;
  onPaid?: () => void;
}

interface StoredCard {
  id: number;
  name: string;
  primary: boolean;
  paymentType: string;
  lastFour: string;
  expiryMonth: string;
  expiryYear: string;
}

interface Payments {
  /** Every end-to-end test ends with a check: one charge for each paid order, and no others. */
  charges: Charge[];
  refunds: Refund[];
  attempts: Attempt[];
  /** The stored cards by user. */
  cards: Map<string, StoredCard[]>;
  /** Cards that are being added, by the id of their registration. */
  registrations: Map<string, { userId: string; isApproved: boolean }>;
  /**
   * How many of the next captures take the money without an answer. Until these are used up, cards need no payment
   * page.
   */
  lostCaptures: number;
  /**
   * Milliseconds: the first capture gets no answer and takes the money that much later. Others are refused meanwhile.
   */
  captureDelay?: number;
  /** How many of the next refunds are made without an answer. */
  lostRefunds: number;
}

/** The first test account, which has a stored card. */
const KARI = '100001';
const karisCard: StoredCard = {
  id: 1,
  name: 'Visa',
  primary: true,
  paymentType: 'VISA',
  lastFour: '1234',
  expiryMonth: '08',
  expiryYear: '2028',
};

const paymentsOfWorlds = new WeakMap<World, Payments>();

export function getPayments(world: World): Payments {
  const cards = new Map([[KARI, [karisCard]]]);
  const nothing = { charges: [], refunds: [], attempts: [], lostCaptures: 0, lostRefunds: 0 };
  const known = paymentsOfWorlds.get(world) ?? { ...nothing, cards, registrations: new Map() };
  paymentsOfWorlds.set(world, known);
  return known;
}

export function beginAttempt(world: World, order: Omit<Attempt, 'id' | 'isOpen' | 'onPaid'>): Attempt {
  const { attempts } = getPayments(world);
  for (const attempt of attempts) if (attempt.orderId === order.orderId) attempt.isOpen = false;
  const attempt: Attempt = { ...order, id: randomUUID(), isOpen: true };
  attempts.push(attempt);
  return attempt;
}

export function getAttempt(world: World, isWanted: (attempt: Attempt) => boolean): Attempt {
  const attempt = getPayments(world).attempts.findLast(isWanted);
  if (!attempt) throw new HttpError(404, 'Betalingen finnes ikke');
  return attempt;
}

/** Takes the money once, however often it is asked to. */
export function charge(world: World, attempt: Attempt): void {
  const { charges } = getPayments(world);
  if (!attempt.isOpen) throw new HttpError(410, 'Betalingen er erstattet av en nyere');
  const { orderId, value, currency } = attempt;
  if (charges.some((one) => one.orderId === orderId)) return;
  if (value > 0) charges.push({ orderId, value, currency });
  attempt.onPaid?.();
}
