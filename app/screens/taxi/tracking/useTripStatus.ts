import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';
import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { fetchTaxiTripDetails, fetchTripStatusForActiveTrip } from '../../../travel/taxi/taxiApi';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';
import { isTripOverState } from '../../../travel/taxi/taxiTripState';

const PERIOD = 5000;

/** A finished ride has no active status any more, so the final status comes from the ride's details. */
async function askStatus(tripId: string): Promise<TaxiTripStatus> {
  const active = await fetchTripStatusForActiveTrip(tripId);
  return active ?? { status: (await fetchTaxiTripDetails(tripId)).status };
}

/** Polls the status of a ride until it ends, while the screen is visible. Failed requests keep the last status. */
export function useTripStatus(tripId: string): TaxiTripStatus | undefined {
  const [trip, setTrip] = useState<TaxiTripStatus>();
  const [isFocused, appState] = [useIsFocused(), useAppState()];
  const isInFront = isFocused && appState !== 'background';
  const isOver = trip !== undefined && isTripOverState(trip.status);
  useEffect(() => {
    if (!isInFront || isOver) return;
    const { stop } = pollUntilDone({
      first: 0,
      getPause: () => PERIOD,
      async ask(isNewest) {
        const answer = await askStatus(tripId).catch(doNothingAndReturnUndefined);
        // Keeps the old object if nothing has changed, which avoids a re-render.
        if (answer && isNewest()) setTrip((last) => (JSON.stringify(last) === JSON.stringify(answer) ? last : answer));
        return false;
      },
    });
    return stop;
  }, [tripId, isInFront, isOver]);
  return trip;
}
