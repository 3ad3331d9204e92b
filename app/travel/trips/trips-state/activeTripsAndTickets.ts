import { appStore } from '../../../core/state/appStore';
import { markStepfareTrips } from '../api/determineStepfareTrips';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { storeAndFetchValidationDataForTrips } from '../on-this-phone/fetchValidationDataAhead';
import { getTicketsAndTripsFromLocalStorage } from '../on-this-phone/localTicketsAndTrips';
import { leaveOutOfStoredTickets, saveActiveTicketResponseInCache } from '../on-this-phone/ticketsTable';
import { leaveOutOfStoredTrips, saveActiveTripsToCache } from '../on-this-phone/tripsTable';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { createTicketStore } from './createTicketStore';
import { keepMissingTickets } from './keepMissingTickets';

/** The signed-in traveller's trips and older tickets, which come in one answer. */
export const activeTripsAndTickets = createTicketStore({
  none: NO_TICKETS_AND_TRIPS,
  ask: fetchActiveTrips,
  complete({ undecodedOrders, ...answer }, known, request): TicketsAndTrips {
    const trips = keepMissingTickets(answer.trips, known.trips, request, undecodedOrders);
    const tickets = keepMissingTickets(answer.tickets, known.tickets, request, undecodedOrders);
    const marked = new Set(known.trips.filter(({ isStepfare }) => isStepfare).map(({ orderId }) => orderId));
    for (const trip of trips) if (marked.has(trip.orderId)) trip.isStepfare = true;
    return { ...answer, trips, tickets };
  },
  // Runs in the background. Failures are ignored, because the next load repeats it.
  keep({ trips, tickets }, userId) {
    saveActiveTicketResponseInCache(tickets, userId).catch(() => {});
    storeAndFetchValidationDataForTrips(trips, userId, tickets).catch(() => {});
    findStepfareTrips(trips, userId);
  },
  async remember(userId) {
    const copy = await getTicketsAndTripsFromLocalStorage(userId);
    return copy.trips.length > 0 || copy.tickets.length > 0 ? copy : undefined;
  },
  leaveOut(getRest) {
    leaveOutOfStoredTickets((tickets) => getRest({ ...NO_TICKETS_AND_TRIPS, tickets }).tickets);
    leaveOutOfStoredTrips((trips) => getRest({ ...NO_TICKETS_AND_TRIPS, trips }).trips);
  },
});

/** Sets `isStepfare` afterwards, so that neither tickets nor their codes wait for it. */
async function findStepfareTrips(trips: Trip[], userId: string): Promise<void> {
  const unmarked = new Set(trips.filter(({ isStepfare }) => !isStepfare));
  await markStepfareTrips(trips);
  const isNew = (trip: Trip) => trip.isStepfare === true && unmarked.has(trip);
  const shown = appStore.get(activeTripsAndTickets.loadableAtom);
  // The list may have been replaced meanwhile, also by another traveller's.
  if (shown.state !== 'hasValue' || !shown.contents.trips.some(isNew)) return;
  const marked = shown.contents.trips.map((trip) => (isNew(trip) ? { ...trip } : trip));
  const contents = { ...shown.contents, trips: marked };
  appStore.set(activeTripsAndTickets.loadableAtom, { state: 'hasValue', contents });
  saveActiveTripsToCache(marked, userId).catch(() => {});
}
