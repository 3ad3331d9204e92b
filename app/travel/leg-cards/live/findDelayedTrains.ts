import { isDelayedMoreThanFiveMinutes } from '../../legs/delays';
import type { Leg } from '../../legs/Leg';
import { isTrainLeg } from '../../legs/legPredicates';

/** What a journey needs to tell of its late trains. */
export function findDelayedTrains(legs: Leg[]) {
  const delayed = legs
    .filter(isTrainLeg)
    .filter((leg) => isDelayedMoreThanFiveMinutes(leg.departureScheduled, leg.departureRealTime));
  return {
    hasDelayedTrain: delayed.length > 0,
    hasDelayedTrainAndInaccuratePrediction: delayed.some(({ from }) => from.hasInaccuratePrediction),
  };
}
