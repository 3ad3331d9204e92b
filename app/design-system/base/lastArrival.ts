/** Milliseconds after a screen or dialog opens in which new content counts as part of it. */
const COMES_ALONG = 500;

let lastArrival = 0;

/** Call this when a screen or dialog opens, before its content's effects run. */
export function noteArrival(): void {
  lastArrival = Date.now();
}

/** Whether a screen or dialog has just opened, so that the screen reader will read its content anyway. */
export const hasJustArrived = () => Date.now() - lastArrival < COMES_ALONG;
