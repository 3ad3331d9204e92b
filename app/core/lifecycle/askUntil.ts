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
  /** Milliseconds after the return from an app in which they pay. The network's return then brings no question. */
  afterReturn?: number;
}

/**
 * Asks until it is known, and anew at once when the network or the traveller returns. However often that is, only the newest question
 * leads to a next one. Gives what stops it.
 */
export function askUntil({ ask, first, getPause, afterReturn }: Question): () => void {
  const newest = createNewest();
  let timer: ReturnType<typeof setTimeout> | undefined;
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
  const stops = [onReturnToApp(() => askIn(afterReturn ?? 0))];
  if (afterReturn === undefined) stops.push(onReturnOfNetwork(() => askIn(0)));
  const stop = () => {
    newest.end();
    clearTimeout(timer);
    for (const end of stops) end();
  };
  askIn(first);
  return stop;
}
