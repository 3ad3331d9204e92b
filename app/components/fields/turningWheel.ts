let isTurning = false;
let end: ReturnType<typeof setTimeout> | undefined;
let waiting: (() => void) | undefined;

/**
 * Android's wheels tell their date only half a second after all of them have come to rest. Whoever confirms before means what
 * they see: that has to wait.
 */
export const turningWheel = {
  /** `longest` in milliseconds: an end that is never told keeps nobody waiting. */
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
  /** A second press meanwhile means the same. */
  whenAtRest(callback: () => void): void {
    if (isTurning) waiting = callback;
    else callback();
  },
};
