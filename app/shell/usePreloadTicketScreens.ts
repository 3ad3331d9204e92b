/*
 * Reduces the traveller's active trips to two yes/no values, and two separate effects start the
 * preloads that fit each of them.
 */
import { useEffect } from 'react';
import { useHasInternet } from '../core/lifecycle/networkState';
import { preloadOlderTicketSheet, TicketInspectionScreen } from '../screens/inspection';
import { TicketsStack } from '../screens/tickets';
import { TripStack } from '../screens/trip';
import { NO_TICKETS_AND_TRIPS } from '../travel/trips/ticketListItem';
import { useActiveTrips } from '../travel/trips/trips-state/activeTrips';

/** Loads the code of ticket screens as soon as there is a ticket, since the train may soon be in a tunnel. */
export function usePreloadTicketScreens(): void {
  const activeTrips = useActiveTrips();
  const { trips, tickets, contracts } = activeTrips.state === 'hasValue' ? activeTrips.contents : NO_TICKETS_AND_TRIPS;
  // The effects depend on these booleans and not on the lists, so going from one trip to two
  // doesn't start another preload.
  const hasTicket = trips.length > 0 || contracts.length > 0;
  const hasOlderTicket = tickets.length > 0;
  const hasInternet = useHasInternet();
  useEffect(() => {
    // Without a connection nothing is requested. As `hasInternet` is a dependency, the effect runs
    // again once the phone is online.
    if (!hasTicket || !hasInternet) return;
    TicketInspectionScreen.preload();
    TripStack.preload();
    TicketsStack.preload();
  }, [hasTicket, hasInternet]);
  useEffect(() => {
    if (!hasOlderTicket || !hasInternet) return;
    preloadOlderTicketSheet();
    TicketsStack.preload();
  }, [hasOlderTicket, hasInternet]);
}
