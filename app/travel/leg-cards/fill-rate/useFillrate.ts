import { useEffect, useState } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import type { TrainLeg } from '../../legs/Leg';
import type { FillrateResponse, FillrateResult } from './FillrateResult';
import { toISO8601DateString } from './fetchFillrate';
import { buildFillrateQueriesFromTrainLeg, getFillrate } from './getFillrate';

/** A key for train, stop and date, which stays the same when the leg is reloaded. */
function getTrainKey(leg: TrainLeg): string {
  const { nsrStopPlaceId, date, trainNumbers } = buildFillrateQueriesFromTrainLeg(leg);
  return [nsrStopPlaceId, toISO8601DateString(date), ...trainNumbers].join();
}

/**
 * How full the leg's train usually is. It is requested once for each train, and again after a failure when the network
 * returns.
 */
export function useFillrate(leg: TrainLeg): FillrateResult | undefined {
  const [asked, setAsked] = useState(leg);
  if (asked !== leg && getTrainKey(asked) !== getTrainKey(leg)) setAsked(leg);
  const hasInternet = useHasInternet();
  const [answer, setAnswer] = useState<{ leg: TrainLeg; response: FillrateResponse }>();
  const isAnswered = answer?.leg === asked;
  useEffect(() => {
    if (!hasInternet || isAnswered) return;
    let isWanted = true;
    getFillrate(asked).then((response) => isWanted && response && setAnswer({ leg: asked, response }));
    return () => {
      isWanted = false;
    };
  }, [asked, hasInternet, isAnswered]);
  return isAnswered ? answer.response.results[0] : undefined;
}
