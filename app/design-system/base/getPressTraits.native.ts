import { Platform } from 'react-native';
import { getVoice } from '../../platform/pageLanguage';
import type { PressTraits } from './types';

export const getPressTraits = ({ accessible, accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessible,
  ...getVoice(),
  // Android's screen reader stops at whatever can be clicked, and a focusable area can.
  ...(accessible === false && { focusable: false }),
  accessibilityRole,
  accessibilityState: accessibilityRole === 'togglebutton' ? getToggleState(accessibilityState) : accessibilityState,
  onPress,
});

/** Android reads a button of this kind as "not checked" unless it is told otherwise, also one that is selected. */
const getToggleState = ({ selected, ...state }: NonNullable<PressTraits['accessibilityState']> = {}) =>
  Platform.OS === 'android' ? { checked: selected, ...state } : { selected, ...state };
