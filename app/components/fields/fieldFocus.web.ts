import type { BlurEvent, HostInstance, ViewProps } from 'react-native';
import { getLastKey } from '../../platform/lastKey';

/** For a button inside a field: a press of the mouse or a finger leaves the focus in the field. */
export const leavesFocusInField = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as ViewProps;

/** Whether the focus only moves on to the given part of the field. */
export const isFocusGoingTo = (part: HostInstance | null, event: BlurEvent): boolean =>
  !!(part as unknown as Node | null)?.contains((event as unknown as FocusEvent).relatedTarget as Node | null);

/** Whoever comes to a field with the Tab key may only be on the way past it. */
export const isPassingBy = (): boolean => getLastKey() === 'Tab';
