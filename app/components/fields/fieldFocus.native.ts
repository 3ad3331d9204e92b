import type { BlurEvent, HostInstance, ViewProps } from 'react-native';

/** On phones, pressing a button doesn't take the focus from a field. */
export const keepFocusInField: ViewProps = {};

export const isFocusGoingTo = (_part: HostInstance | null, _event: BlurEvent): boolean => false;

export const isFocusedByTabKey = (): boolean => false;
