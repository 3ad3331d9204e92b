import { onReturnToApp } from './appState';
import { onReturnOfNetwork } from './networkState';
import { createNewest } from './newest';

interface Question {
  /** Gives whether there is nothing more to ask. An answer after which another question has begun counts no more. */
  ask: (isNewest: () => boolean) => Promise<boolean>;
  /** Milliseconds until it is asked first. */
  first: number;
  /** Milliseconds until it is asked again, by how often it was asked in a row. */
  getPause: (timesAsked: number) => number;
  /** Milliseconds from the traveller's return to the next question: another app may still be telling how it went. */
  delayAfterReturn?: number;
  /** Whether it is also asked when the network returns. */
  followsNetwork?: boolean;
}

/**
 * Asks until it is known, and anew at once when the network or the traveller returns. However often that is, only the newest question
 * leads to a next one. `askAnew` begins as at first, also when all was known.
 */
export function askUntil({ ask, first, getPause, delayAfterReturn = 0, followsNetwork = true }: Question) {
  const newest = createNewest();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stops: (() => void)[] = [];
  const stop = () => {
    newest.end();
    clearTimeout(timer);
    for (const end of stops) end();
    stops = [];
  };
  const askIn = (delay: number, timesAsked = 1) => {
    clearTimeout(timer);
    const isNewest = newest.begin();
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
