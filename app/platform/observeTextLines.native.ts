import type { ObserveTextLines } from './types';

/** Phones report the lines of a text by themselves. */
export const observeTextLines: ObserveTextLines = (tell) => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
