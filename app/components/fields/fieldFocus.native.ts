import type { BlurEvent, HostInstance, ViewProps } from 'react-native';

/** On phones a button takes no focus from a field. */
export const leavesFocusInField: ViewProps = {};

export const isFocusGoingTo = (_part: HostInstance | null, _event: BlurEvent): boolean => false;

export const isPassingBy = (): boolean => false;
