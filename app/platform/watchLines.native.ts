import type { WatchLines } from './types';

/** The phone tells by itself in which lines it has drawn a text. */
export const watchLines: WatchLines = (tell) => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
