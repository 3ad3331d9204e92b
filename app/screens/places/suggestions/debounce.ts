/**
 * Runs once when the calls have paused for the given time, with the arguments of the last one. Leading, it runs at once
 * and then not before a pause.
 */
export function debounce<Arguments extends unknown[]>(
  run: (...given: Arguments) => void,
  wait: number,
  leading = true,
): (...given: Arguments) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...given) => {
    const isPaused = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!leading) run(...given);
    }, wait);
    if (leading && isPaused) run(...given);
  };
}
