import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Not needed: only browsers remove the focus from disabled elements. */
export const useKeepFocusWhenDisabled = (_area: RefObject<ViewInstance | null>, _isDisabled: boolean): void =>
  undefined;
