import { onReturnToApp } from './appState';

/** Phones don't keep timers for weeks, so long waits are split into several timers. */
const LONGEST_WAIT = 12 * 3_600_000;

/**
 * Calls back at the given time (milliseconds). Android's timers pause while the phone sleeps, so the time is also
 * checked when the traveller returns to the app. Returns a function that cancels.
 */
export function callAt(time: number, callback: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(look, Math.min(Math.max(time - Date.now(), 0), LONGEST_WAIT));
  };
  const look = () => {
    clearTimeout(timer);
    if (Date.now() < time) return wait();
    stop();
    callback();
  };
  const stopFollowing = onReturnToApp(look);
  const stop = () => {
    clearTimeout(timer);
    stopFollowing();
  };
  wait();
  return stop;
}
