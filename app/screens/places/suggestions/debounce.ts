/**
 * Calls within the wait of each other count as one: the last is run once the wait is over, or, in the leading mode, the
 * first is run at once.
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
