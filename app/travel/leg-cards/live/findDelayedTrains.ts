import { isDelayedMoreThanFiveMinutes } from '../../legs/delays';
import type { Leg } from '../../legs/Leg';
import { isFullyCancelledLeg, isTrainLeg } from '../../legs/legPredicates';

/** Whether any train is delayed, and whether its new time is uncertain. Cancelled trains don't count. */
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
