/** In milliseconds: what shows so soon after a screen or a dialog belongs to it. */
const COMES_ALONG = 500;

let lastArrival = 0;

/** To be called when a screen or a dialog has come, before the effects of what it holds. */
export function noteArrival(): void {
  lastArrival = Date.now();
}

/** Whether the traveller is about to be read what there is now. */
export const hasJustArrived = () => Date.now() - lastArrival < COMES_ALONG;
