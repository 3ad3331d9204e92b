import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { useRetryCount } from '../../../core/remoteData/failedReads';
import { type AvailableLine, fetchAvailableLinesForSubscription } from '../subscription/availableLines';
import { getSubscribedLinesThatAreAvailable, type SubscriptionV2 } from '../subscription/SubscriptionV2';
import { mapSubscriptionV2ToV1 } from '../subscription/subscriptionMappers';
import { isZeroDaysSelected, toWeekdayArray } from '../subscription/weekdays';

/** Debounce in milliseconds, because travellers press the arrows of the time picker repeatedly. */
const PAUSE = 300;

/**
 * The lines that run at the chosen times. The state is "loading" from the first change, so that lines for other times
 * can't be saved. Responses for earlier times are ignored.
 */
export function useAvailableLines(
  subscription: SubscriptionV2,
  setLineIds: (change: (lineIds: string[]) => string[]) => void,
): FetchRequestState<AvailableLine[]> {
  const { startTime, endTime, weekdays } = subscription;
  const attempt = useRetryCount();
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
  // Runs for each change of times, and retries after a failure.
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
