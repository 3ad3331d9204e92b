import moment from 'moment-timezone';
import { useEffect, useRef, useState } from 'react';
import { useRetryCount } from '../../../core/remoteData/failedReads';
import type { StepfareTrip } from '../../../travel/period-discounts/stepfarePeriod';
import { fetchCompletedTrips } from '../../../travel/trips/api/fetchPastTrips';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { Trip } from '../../../travel/trips/trip';
import type { ActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import type { TripsLoadable } from './StepfareNextRide';

/** Loads past trips, newest first, until all wanted ones are found or no more can follow. */
async function fetchPastTrips(wanted: StepfareTrip[], cursor = 0): Promise<Trip[]> {
  const { trips, recordCount, nextCursor } = await fetchCompletedTrips(true, cursor);
  // In a round trip, finding the return journey isn't enough.
  const isOf = ({ orderId, departureTime }: StepfareTrip, trip: Trip) =>
    trip.orderId === orderId && !moment(trip.earliestValidFrom).isAfter(departureTime);
  const missing = wanted.filter((one) => !trips.some((trip) => isOf(one, trip)));
  const canFollow = missing.some(
    ({ departureTime }) =>
      moment(departureTime).isBefore() &&
      trips.every(({ latestValidTo }) => !moment(latestValidTo).isBefore(departureTime)),
  );
  if (!canFollow || recordCount === 0 || nextCursor <= cursor) return trips;
  return [...trips, ...(await fetchPastTrips(missing, nextCursor))];
}

async function findTrips(stepfareTrips: StepfareTrip[], active: Trip[]): Promise<Trip[]> {
  const wanted = new Set(stepfareTrips.map(({ orderId }) => orderId));
  const known = new Set<string | undefined>();
  return [...(await fetchPastTrips(stepfareTrips)), ...active].filter((trip) => {
    const id = trip.itinerary?.id;
    if (!isTripSingleTicket(trip) || known.has(id)) return false;
    known.add(id);
    return wanted.has(trip.orderId);
  });
}

/**
 * The trips of a period, searched once the active trips have loaded. Searches again after a failure, or when the active
 * trips change while nothing is found: a ticket may still be on its way.
 */
export function useTripsFromStepfareTrips(stepfareTrips: StepfareTrip[], activeTrips: ActiveTrips): TripsLoadable {
  const [trips, setTrips] = useState<TripsLoadable>({ state: 'hasNoValue' });
  const hasFound = useRef(false);
  const searched = useRef<Trip[]>(undefined);
  const attempt = useRetryCount();
  // Each new attempt searches again.
  useEffect(() => {
    if (hasFound.current || activeTrips.state !== 'hasValue' || activeTrips.tripsState !== 'hasValue') return;
    const active = activeTrips.contents.trips;
    if (searched.current === active) return;
    searched.current = active;
    setTrips((before) => (before.state === 'hasValue' ? before : { state: 'loading' }));
    findTrips(stepfareTrips, active).then(
      (content) => {
        if (searched.current !== active) return;
        hasFound.current = content.length > 0;
        setTrips({ state: 'hasValue', content });
      },
      (error) => {
        if (searched.current !== active) return;
        searched.current = undefined;
        setTrips((before) => (before.state === 'hasValue' ? before : { state: 'hasError', content: error }));
      },
    );
  }, [stepfareTrips, activeTrips, attempt]);
  return trips;
}
