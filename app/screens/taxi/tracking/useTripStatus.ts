import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';
import { askUntil } from '../../../core/lifecycle/askUntil';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { fetchTaxiTripDetails, fetchTripStatusForActiveTrip } from '../../../travel/taxi/taxiApi';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';
import { isTripOverState } from '../../../travel/taxi/taxiTripState';

const PERIOD = 5000;

/** Once a ride is over, nobody may be told of an active one any more. How it ended, the ride itself still says. */
async function askStatus(tripId: string): Promise<TaxiTripStatus> {
  const active = await fetchTripStatusForActiveTrip(tripId);
  return active ?? { status: (await fetchTaxiTripDetails(tripId)).status };
}

/** Follows a ride until it ends, as long as the screen is in front. What is known stays while there is no answer. */
export function useTripStatus(tripId: string): TaxiTripStatus | undefined {
  const [trip, setTrip] = useState<TaxiTripStatus>();
  const [isFocused, appState] = [useIsFocused(), useAppState()];
  const isInFront = isFocused && appState !== 'background';
  const isOver = trip !== undefined && isTripOverState(trip.status);
  useEffect(() => {
    if (!isInFront || isOver) return;
    const { stop } = askUntil({
      first: 0,
      getPause: () => PERIOD,
      async ask(isNewest) {
        const answer = await askStatus(tripId).catch(doNothingAndReturnUndefined);
        // An answer that says nothing new leaves everything as it is.
        if (answer && isNewest()) setTrip((last) => (JSON.stringify(last) === JSON.stringify(answer) ? last : answer));
        return false;
      },
    });
    return stop;
  }, [tripId, isInFront, isOver]);
  return trip;
}
