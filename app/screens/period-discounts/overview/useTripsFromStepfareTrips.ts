import { useEffect, useRef, useState } from 'react';
import { useAttempt } from '../../../core/remoteData/failedReads';
import type { StepfareTrip } from '../../../travel/period-discounts/stepfarePeriod';
import { fetchCompletedTrips } from '../../../travel/trips/api/fetchPastTrips';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { Trip } from '../../../travel/trips/trip';
import type { ActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import type { TripsLoadable } from './StepfareNextRide';

async function findTrips(stepfareTrips: StepfareTrip[], active: Trip[]): Promise<Trip[]> {
  const wanted = new Set(stepfareTrips.map(({ orderId }) => orderId));
  const completed = await fetchCompletedTrips(true, 0);
  const known = new Set<string | undefined>();
  return [...completed.trips, ...active].filter((trip) => {
    const id = trip.itinerary?.id;
    if (!isTripSingleTicket(trip) || known.has(id)) return false;
    known.add(id);
    return wanted.has(trip.orderId);
  });
}

/** The traveller's own records of a period's trips, looked for once the active trips are known; again after a failure. */
export function useTripsFromStepfareTrips(stepfareTrips: StepfareTrip[], activeTrips: ActiveTrips): TripsLoadable {
  const [trips, setTrips] = useState<TripsLoadable>({ state: 'hasNoValue' });
  const hasBegun = useRef(false);
  const attempt = useAttempt();
  // Another attempt is a reason to look again.
  useEffect(() => {
    if (hasBegun.current || activeTrips.state !== 'hasValue' || activeTrips.tripsState !== 'hasValue') return;
    hasBegun.current = true;
    setTrips({ state: 'loading' });
    findTrips(stepfareTrips, activeTrips.contents.trips).then(
      (content) => setTrips({ state: 'hasValue', content }),
      (error) => {
        hasBegun.current = false;
        setTrips({ state: 'hasError', content: error });
      },
    );
  }, [stepfareTrips, activeTrips, attempt]);
  return trips;
}
