import { isTaxiTripExpiredState } from '../../taxi/taxiTripState';
import { getTicketEnd } from '../olderTicketRules';
import { isExpired, isTripExpired } from '../tripTimes';
import { findHeld, type Held, isContract, isOlderTicket, isOver, isRide } from './heldTickets';

/** Nobody travels with it any more, however late the train is. */
function isUsed(one: Held): boolean {
  if (isRide(one)) return isTaxiTripExpiredState(one);
  if (isOlderTicket(one)) return isExpired(getTicketEnd(one));
  return 'latestValidTo' in one ? isTripExpired(one) : isOver(one);
}

export interface Question {
  askedAt: number;
  askAgain: () => void;
}

/** Milliseconds after which it is asked once more for what is missing from an answer. */
const SECOND_LOOK = 3000;

/** When an answer first lacked it. */
const missingSince = new WeakMap<Held, number>();

function isGone(one: Held, askedAt: number): boolean {
  const since = missingSince.get(one) ?? Date.now();
  missingSince.set(one, since);
  return askedAt >= since + SECOND_LOOK;
}

/**
 * Adds to an answer what still holds though it is missing there. No answer alone takes a ticket away: a service behind the
 * backend may be down. It is gone when one that was asked for later lacks it, too. What the answer holds, but nobody can
 * read, stays as it was: `unread` has the ids of such orders or ID tickets.
 */
export function addMissing<One extends Held>(
  answer: One[],
  known: One[],
  { askedAt, askAgain }: Question,
  unread: string[] = [],
): One[] {
  const missing = known.filter((one) => !isUsed(one) && !findHeld(answer, one));
  const isUnread = (one: Held) => unread.includes(isContract(one) ? one.id : 'orderId' in one ? one.orderId : '');
  const awaited = missing.filter((one) => !isUnread(one) && !isGone(one, askedAt));
  if (awaited.length > 0) setTimeout(askAgain, SECOND_LOOK);
  return [...missing.filter(isUnread), ...awaited, ...answer];
}
