let isTurning = false;
let end: ReturnType<typeof setTimeout> | undefined;
let waiting: (() => void) | undefined;

/**
 * Android's date wheels report their date half a second after they stop. Travellers who confirm earlier mean the date
 * that they see, so confirming has to wait.
 */
export const turningWheel = {
  /** After `longest` milliseconds the wheel counts as stopped, in case it never reports it. */
  turn(longest: number): void {
    clearTimeout(end);
    isTurning = true;
    end = setTimeout(turningWheel.rest, longest);
  },
  rest(): void {
    clearTimeout(end);
    isTurning = false;
    const callback = waiting;
    waiting = undefined;
    callback?.();
  },
  /** A second press while waiting replaces the first. */
  whenAtRest(callback: () => void): void {
    if (isTurning) waiting = callback;
    else callback();
  },
};
