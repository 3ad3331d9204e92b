import type { TavoError } from '../../../core/http/TavoError';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { whenBackendIsDone } from '../../../core/session/sendAndVerifyChange';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { claimPickupCode } from '../api/pickupCodeApi';
import { transferTicket } from '../api/ticketActionsApi';
import { isTripType } from '../itemKinds';
import { belongsToOtherDevice } from '../olderTicketRules';
import type { TicketListItem, TicketsAndTrips } from '../ticketListItem';
import { tripTicketsOnCurrentDevice } from '../ticketsOnThisPhone';
import { forceReloadActiveTrips, useActiveTrips } from '../trips-state/activeTrips';
import { moveHereTexts } from './moveHereTexts';

/** Ids may be written with spaces and hyphens. */
const toLetters = (id: string): string => id.replace(/[\s-]/g, '').toUpperCase();

function isOnThisPhone(id: string, { trips, tickets }: TicketsAndTrips): boolean {
  const isMeant = (other: string) => toLetters(other) === toLetters(id);
  return (
    trips.some((trip) => isMeant(trip.orderId) && tripTicketsOnCurrentDevice(trip)) ||
    tickets.some((ticket) => [ticket.ticketId, ticket.orderId].some(isMeant) && !belongsToOtherDevice(ticket))
  );
}

/** Whether the list of active tickets now has the ticket on this phone. */
export function useIsOnThisPhone(id: string): boolean {
  const activeTrips = useActiveTrips();
  return activeTrips.state === 'hasValue' && isOnThisPhone(id, activeTrips.contents);
}

/** It isn't known yet whether the ticket was moved. The list of active tickets will tell. */
export class UnclearMove extends Error implements TavoError {
  readonly response = null;
  readonly error = this;
  readonly json = { title: moveHereTexts('move_unclear_title'), message: moveHereTexts('move_unclear_text') };
}

/**
 * Moves a ticket by the id of an older ticket or of a trip's order. Resolves with whether it is on this phone now:
 * false if its traveller is no longer signed in. Rejects if the move failed or its result isn't known.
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
  whenBackendIsDone(answer).then(forceReloadActiveTrips);
  throw new UnclearMove();
}

export const getItemId = (item: TicketListItem): string =>
  'ticketId' in item ? item.ticketId : 'orderId' in item ? item.orderId : '';

export const moveToThisPhone = (item: TicketListItem): Promise<boolean> => moveById(getItemId(item), isTripType(item));
