import { useEffect, useState } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import type { TrainLeg } from '../../legs/Leg';
import type { FillrateResponse, FillrateResult } from './FillrateResult';
import { toISO8601DateString } from './fetchFillrate';
import { buildFillrateQueriesFromTrainLeg, getFillrate } from './getFillrate';

/** Equal for the same train, stop and date, however often the leg was loaded. */
function getTrain(leg: TrainLeg): string {
  const { nsrStopPlaceId, date, trainNumbers } = buildFillrateQueriesFromTrainLeg(leg);
  return [nsrStopPlaceId, toISO8601DateString(date), ...trainNumbers].join();
}

/** How full the leg's train usually is. Each train is asked for once, and again when the network returns without an answer. */
export function useFillrate(leg: TrainLeg): FillrateResult | undefined {
  const [asked, setAsked] = useState(leg);
  if (asked !== leg && getTrain(asked) !== getTrain(leg)) setAsked(leg);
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
