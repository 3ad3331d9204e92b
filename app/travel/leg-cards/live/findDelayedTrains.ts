import { isDelayedMoreThanFiveMinutes } from '../../legs/delays';
import type { Leg } from '../../legs/Leg';
import { isFullyCancelledLeg, isTrainLeg } from '../../legs/legPredicates';

/** What a journey needs to tell of its late trains. One that doesn't run is never late. */
export function findDelayedTrains(legs: Leg[]) {
  const delayed = legs
    .filter(isTrainLeg)
    .filter((leg) => !isFullyCancelledLeg(leg))
    .filter((leg) => isDelayedMoreThanFiveMinutes(leg.departureScheduled, leg.departureRealTime));
  return {
    hasDelayedTrain: delayed.length > 0,
    hasDelayedTrainAndInaccuratePrediction: delayed.some(({ from }) => from.hasInaccuratePrediction),
  };
}
