import type { ViewInstance } from 'react-native';

/** Screen readers of phones keep their place to themselves. */
export const keepFocus = (): (() => ViewInstance | undefined) => () => undefined;
