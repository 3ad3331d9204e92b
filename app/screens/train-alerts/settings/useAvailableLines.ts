import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { useAttempt } from '../../../core/remoteData/failedReads';
import { type AvailableLine, fetchAvailableLinesForSubscription } from '../subscription/availableLines';
import { getSubscribedLinesThatAreAvailable, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { mapSubscriptionV2ToV1 } from '../subscription/subscriptionMappers';
import { isZeroDaysSelected, toWeekdayArray } from '../subscription/weekdays';

/** Milliseconds: the arrows of the hours are pressed several times in a row. */
const PAUSE = 300;

/**
 * The lines that run at the chosen times. From the first press on they count as loading, so that nothing is saved that was
 * chosen for other times; an answer for those is dropped.
 */
export function useAvailableLines(
  subscription: SubscriptionV2,
  setLineIds: (change: (lineIds: string[]) => string[]) => void,
): FetchRequestState<AvailableLine[]> {
  const { startTime, endTime, weekdays } = subscription;
  const attempt = useAttempt();
  const hours = `${startTime}-${endTime}`;
  const wanted = `${hours} ${toWeekdayArray(weekdays)}`;
  const [found, setFound] = useState<{ wanted: string; state: FetchRequestState<AvailableLine[]> }>();
  const askedHours = useRef(hours);
  const state = found?.wanted === wanted ? found.state : Loading;

  const hasDays = !isZeroDaysSelected(weekdays);
  const isKnown = useEffectEvent(() => state.type === 'success');
  const fetchLines = useEffectEvent(() => fetchAvailableLinesForSubscription(mapSubscriptionV2ToV1(subscription)));
  const keepAvailable = useEffectEvent((lines: AvailableLine[]) =>
    setLineIds((lineIds) => getSubscribedLinesThatAreAvailable(lines, lineIds)),
  );
  // Again for other times, and at each occasion after a failure.
  useEffect(() => {
    if (isKnown()) return;
    let isNewest = true;
    const settle = (result: FetchRequestState<AvailableLine[]>) => {
      if (isNewest) setFound({ wanted, state: result });
    };
    const ask = async () => {
      askedHours.current = hours;
      if (!hasDays) return settle(SuccessResponse([]));
      settle(Loading);
      try {
        const lines = await fetchLines();
        if (!isNewest) return;
        keepAvailable(lines);
        settle(SuccessResponse(lines));
      } catch (error) {
        settle(FetchError(error));
      }
    };
    const timer = setTimeout(ask, hours === askedHours.current ? 0 : PAUSE);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [wanted, hours, hasDays, attempt]);

  return state;
}
