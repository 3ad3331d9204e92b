/** Of several rounds, the fastest counts: whatever else the machine does only adds time. */
export const getFastest = (times: number[]): number => Math.min(...times);

/** Milliseconds that `tools/emptyApp` takes on this machine. Limits in milliseconds would hold on no other. */
export interface EmptyApp {
  start: number;
  press: number;
}

export const compareWithEmptyApp = (time: number, empty: EmptyApp, kind: keyof EmptyApp, most: number): string =>
  `${time.toFixed(0)} ms, ${(time / empty[kind]).toFixed(2)} times an empty app’s ${kind}, at most ${most.toFixed(2)}`;
