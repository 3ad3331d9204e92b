/**
 * Combines calls that follow each other within the wait. By default the first one runs immediately; with `leading`
 * false, the last one runs after the wait.
 */
export function debounce<Values extends unknown[]>(run: (...values: Values) => void, wait: number, leading = true) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...values: Values): void => {
    if (leading && timer === undefined) run(...values);
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!leading) run(...values);
    }, wait);
  };
}
