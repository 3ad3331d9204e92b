import { isTaxiTripExpiredState } from '../../taxi/taxiTripState';
import { getTicketEnd } from '../olderTicketRules';
import { isExpired, isTripExpired } from '../tripTimes';
import { findSameItem, type HeldItem, isContract, isOlderTicket, isOver, isTaxiRide } from './heldTickets';

/** Whether nobody can travel with it any more, even if the train is late. */
function isUsed(one: HeldItem): boolean {
  if (isTaxiRide(one)) return isTaxiTripExpiredState(one);
  if (isOlderTicket(one)) return isExpired(getTicketEnd(one));
  return 'latestValidTo' in one ? isTripExpired(one) : isOver(one);
}

export interface AnsweredRequest {
  askedAt: number;
  askAgain: () => void;
}

/** Milliseconds before the backend is asked again about tickets that are missing from an answer. */
const SECOND_LOOK = 3000;

/** When a ticket was first missing from an answer. */
const missingSince = new WeakMap<HeldItem, number>();

function isGone(one: HeldItem, askedAt: number): boolean {
  const since = missingSince.get(one) ?? Date.now();
  missingSince.set(one, since);
  return askedAt >= since + SECOND_LOOK;
}

/**
 * Adds known tickets that the answer lacks although they are still valid: a part of the backend may be down. They go
 * when a later answer lacks them too. Tickets in `undecoded`, which couldn't be decoded, also stay.
 */
export function keepMissingTickets<One extends HeldItem>(
  answer: One[],
  known: One[],
  { askedAt, askAgain }: AnsweredRequest,
  undecoded: string[] = [],
): One[] {
  const missing = known.filter((one) => !isUsed(one) && !findSameItem(answer, one));
  const isUndecoded = (one: HeldItem) =>
    undecoded.includes(isContract(one) ? one.id : 'orderId' in one ? one.orderId : '');
  const awaited = missing.filter((one) => !isUndecoded(one) && !isGone(one, askedAt));
  if (awaited.length > 0) setTimeout(askAgain, SECOND_LOOK);
  return [...missing.filter(isUndecoded), ...awaited, ...answer];
}
