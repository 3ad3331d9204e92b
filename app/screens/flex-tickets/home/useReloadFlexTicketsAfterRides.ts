import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { appStore } from '../../../core/state/appStore';
import { useActiveFlexTickets, useLoadFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { lastPurchasedTripPlaceholderState } from '../../../travel/trips/after-purchase/awaitedTickets';
import { useTripRemovals } from '../../../travel/trips/trips-state/activeTrips';

/** Reloads flex tickets after bookings and cancellations, which can use a ride or give one back. */
export function useReloadFlexTicketsAfterRides(): void {
  const load = useLoadFlexTickets(true);
  const hasTickets = useActiveFlexTickets().length > 0;
  const bookedTrip = useAtomValue(lastPurchasedTripPlaceholderState, { store: appStore })?.timestamp;
  const removals = useTripRemovals();
  const seen = useRef({ bookedTrip, removals });
  useEffect(() => {
    const isNew = seen.current.bookedTrip !== bookedTrip || seen.current.removals !== removals;
    seen.current = { bookedTrip, removals };
    if (isNew && hasTickets) load();
  }, [bookedTrip, removals, hasTickets, load]);
}
