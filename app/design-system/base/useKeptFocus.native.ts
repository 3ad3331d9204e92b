import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Only browsers take the focus away from what is disabled. */
export const useKeptFocus = (_area: RefObject<ViewInstance | null>, _isDisabled: boolean): void => undefined;
