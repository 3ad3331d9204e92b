import { onReturnToApp } from './appState';
import { trackLatestRequest } from './latestRequest';
import { onReturnOfNetwork } from './networkState';

interface Question {
  /** Resolves to true when the polling can end. Ignored if a newer question has begun meanwhile. */
  ask: (isNewest: () => boolean) => Promise<boolean>;
  /** Milliseconds until the first question. */
  first: number;
  /** Milliseconds until the next question, depending on how many were asked in a row. */
  getPause: (timesAsked: number) => number;
  /** Milliseconds to wait after the traveller's return: another app may still be reporting the outcome. */
  delayAfterReturn?: number;
  followsNetwork?: boolean;
}

/**
 * Polls until `ask` resolves to true, and asks at once when the network or the traveller returns. Only one chain of
 * questions runs at a time. `askAnew` starts from the beginning, even after the end.
 */
export function pollUntilDone({ ask, first, getPause, delayAfterReturn = 0, followsNetwork = true }: Question) {
  const latestRequest = trackLatestRequest();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stops: (() => void)[] = [];
  const stop = () => {
    latestRequest.end();
    clearTimeout(timer);
    for (const end of stops) end();
    stops = [];
  };
  const askIn = (delay: number, timesAsked = 1) => {
    clearTimeout(timer);
    const isNewest = latestRequest.begin();
    const askNow = async () => {
      const isOver = await ask(isNewest);
      if (!isNewest()) return;
      if (isOver) stop();
      else askIn(getPause(timesAsked), timesAsked + 1);
    };
    if (delay > 0) timer = setTimeout(askNow, delay);
    else askNow();
  };
  const askAnew = () => {
    stop();
    stops = [onReturnToApp(() => askIn(delayAfterReturn))];
    if (followsNetwork) stops.push(onReturnOfNetwork(() => askIn(0)));
    askIn(first);
  };
  askAnew();
  return { askAnew, stop };
}
