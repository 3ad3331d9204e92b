import type { TavoError } from '../../../core/http/TavoError';
import { untilOver } from '../../../core/session/carryOut';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { claimPickupCode } from '../api/pickupCodeApi';
import { transferTicket } from '../api/ticketActionsApi';
import { isTripType } from '../itemKinds';
import { belongsToOtherDevice } from '../olderTicketRules';
import type { TicketListItem, TicketsAndTrips } from '../ticketListItem';
import { tripTicketsOnCurrentDevice } from '../ticketsOnThisPhone';
import { forceReloadActiveTrips, useActiveTrips } from '../trips-state/activeTrips';
import { moveHereTexts } from './moveHereTexts';

/** Ids are written with blanks and hyphens, or without. */
const toLetters = (id: string): string => id.replace(/[\s-]/g, '').toUpperCase();

/** By the same id. */
function isOnThisPhone(id: string, { trips, tickets }: TicketsAndTrips): boolean {
  const isMeant = (other: string) => toLetters(other) === toLetters(id);
  return (
    trips.some((trip) => isMeant(trip.orderId) && tripTicketsOnCurrentDevice(trip)) ||
    tickets.some((ticket) => [ticket.ticketId, ticket.orderId].some(isMeant) && !belongsToOtherDevice(ticket))
  );
}

/** Whether the list of active tickets has it on this phone by now. */
export function useIsOnThisPhone(id: string): boolean {
  const activeTrips = useActiveTrips();
  return activeTrips.state === 'hasValue' && isOnThisPhone(id, activeTrips.contents);
}

/** Nobody knows yet whether the ticket moves. When the answer comes after all, the list of active tickets tells. */
export class UnclearMove extends Error implements TavoError {
  readonly response = null;
  readonly error = this;
  readonly json = { title: moveHereTexts('move_unclear_title'), message: moveHereTexts('move_unclear_text') };
}

/**
 * By the id of an older ticket, or of a trip's order; printed ones hold blanks. Gives whether the ticket is here now: it isn't for
 * a traveller who has left meanwhile, also when the login has run out. Rejects when there is a failure to be told.
 */
export async function moveById(id: string, isTrip: boolean): Promise<boolean> {
  const plainId = id.replace(/\s/g, '');
  const answer: Promise<unknown> = isTrip ? claimPickupCode(plainId) : transferTicket(plainId);
  const outcome = await changeOwnData({
    send: () => answer,
    load: () => fetchActiveTrips(),
    isDone: (now) => isOnThisPhone(id, now),
  });
  if (outcome.type === 'failed') throw outcome.error;
  if (outcome.type !== 'unclear') return outcome.type === 'done';
  untilOver(answer).then(forceReloadActiveTrips);
  throw new UnclearMove();
}

export const getItemId = (item: TicketListItem): string =>
  'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';

export const moveToThisPhone = (item: TicketListItem): Promise<boolean> => moveById(getItemId(item), isTripType(item));
