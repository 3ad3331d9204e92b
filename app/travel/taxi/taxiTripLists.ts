import { trackLatestAnswer } from '../../core/lifecycle/latestRequest';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
import { fetchTaxiCompletedTrips } from './taxiApi';
import type { TaxiTrip } from './taxiTrip';

/** Milliseconds after which the other tickets are shown without the taxis. */
const PATIENCE = 5000;

const answers = trackLatestAnswer();
/** The last successful answer, shown while the taxi service doesn't respond. */
let last: { userId: string; trips: TaxiTrip[] } | undefined;

export async function getCompletedTaxiTrips(userId: string): Promise<TaxiTrip[]> {
  const isNewestAnswer = answers.begin();
  const fetching = fetchTaxiCompletedTrips().then(({ trips }) => {
    if (isNewestAnswer()) last = { userId, trips };
  });
  await waitAtMost(fetching, PATIENCE).catch(() => undefined);
  return last?.userId === userId ? last.trips : [];
}
