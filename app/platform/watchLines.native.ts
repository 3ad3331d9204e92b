import type { WatchLines } from './types';

/** Phones report the lines of a text by themselves. */
export const watchLines: WatchLines = (tell) => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
