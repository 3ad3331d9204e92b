import type { BlurEvent, HostInstance, ViewProps } from 'react-native';
import { getLastKey } from '../../platform/lastKey';

/** Props for a button inside a field: pressing it leaves the focus in the field. */
export const keepFocusInField = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as ViewProps;

/** Whether the focus only moves on to the given part of the field. */
export const isFocusGoingTo = (part: HostInstance | null, event: BlurEvent): boolean =>
  !!(part as unknown as Node | null)?.contains((event as unknown as FocusEvent).relatedTarget as Node | null);

/** Whether the field was reached with the Tab key, perhaps only on the way to the next one. */
export const isFocusedByTabKey = (): boolean => getLastKey() === 'Tab';
