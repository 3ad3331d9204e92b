import { inTime } from '../../core/lifecycle/inTime';
import { fetchTaxiActiveTrips, fetchTaxiCompletedTrips } from './taxiApi';
import type { TaxiTrip, TaxiTripList } from './taxiTrip';

/** Milliseconds after which the other tickets go on without the taxis. */
const PATIENCE = 5000;

/** What a list showed last, so that it stays as it was while the taxi service is silent. */
function createTaxiTripList(fetchTrips: () => Promise<TaxiTripList>) {
  let last: { userId: string; trips: TaxiTrip[] } | undefined;
  return async (userId: string): Promise<TaxiTrip[]> => {
    const answer = await inTime(fetchTrips(), PATIENCE).catch(() => undefined);
    if (answer) last = { userId, trips: answer.trips };
    return last?.userId === userId ? last.trips : [];
  };
}

export const getActiveTaxiTrips = createTaxiTripList(fetchTaxiActiveTrips);
export const getCompletedTaxiTrips = createTaxiTripList(fetchTaxiCompletedTrips);
