import { inTime } from '../../core/lifecycle/inTime';
import { createNewestAnswer } from '../../core/lifecycle/newest';
import { fetchTaxiActiveTrips, fetchTaxiCompletedTrips } from './taxiApi';
import type { TaxiTrip, TaxiTripList } from './taxiTrip';

/** Milliseconds after which the other tickets go on without the taxis. */
const PATIENCE = 5000;

/** What a list showed last, so that it stays as it was while the taxi service is silent. */
function createTaxiTripList(fetchTrips: () => Promise<TaxiTripList>) {
  let last: { userId: string; trips: TaxiTrip[] } | undefined;
  const answers = createNewestAnswer();
  /** What comes too late for its promise still goes to `onLate`. */
  return async (userId: string, onLate?: (trips: TaxiTrip[]) => void): Promise<TaxiTrip[]> => {
    const isNewestAnswer = answers.begin();
    let isLate = false;
    const fetching = fetchTrips().then(({ trips }) => {
      if (!isNewestAnswer()) return;
      last = { userId, trips };
      if (isLate) onLate?.(trips);
    });
    await inTime(fetching, PATIENCE).catch(() => undefined);
    isLate = true;
    return last?.userId === userId ? last.trips : [];
  };
}

export const getActiveTaxiTrips = createTaxiTripList(fetchTaxiActiveTrips);
export const getCompletedTaxiTrips = createTaxiTripList(fetchTaxiCompletedTrips);
