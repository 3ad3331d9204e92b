import { onReturnToApp } from './appState';

/** Phones keep no timer for weeks: until the time comes, one leads to the next. */
const LONGEST_WAIT = 12 * 3_600_000;

/**
 * Calls back when the clock has reached the time, in milliseconds. The timers of Android stand still while the phone sleeps, so
 * the traveller's return counts, too. Gives what stops the wait.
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
