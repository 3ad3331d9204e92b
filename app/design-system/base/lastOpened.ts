/** Milliseconds after a screen or dialog opens in which new content counts as part of it. */
const COMES_ALONG = 500;

let lastOpened = 0;

/** Call this when a screen or dialog opens, before its content's effects run. */
export function markOpened(): void {
  lastOpened = Date.now();
}

/** Whether a screen or dialog has just opened, so that the screen reader will read its content anyway. */
export const hasJustOpened = () => Date.now() - lastOpened < COMES_ALONG;
