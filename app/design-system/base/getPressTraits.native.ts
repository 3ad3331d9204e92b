import { Platform } from 'react-native';
import { getVoice } from '../../platform/pageLanguage';
import { designSystemTexts } from '../designSystemTexts';
import type { PressTraits } from './types';

export const getPressTraits = ({ accessible, accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessible,
  ...getVoice(),
  // Android's screen reader stops at whatever can be clicked, and a focusable area can.
  ...(accessible === false && { focusable: false }),
  accessibilityRole,
  accessibilityState: accessibilityRole === 'togglebutton' ? getToggleState(accessibilityState) : accessibilityState,
  ...(Platform.OS === 'android' && getUnfolding(accessibilityState?.expanded, onPress)),
  onPress,
});

/** Android offers to open and close what can be, in menus of its own, but leaves it to the area to do so. */
const getUnfolding = (isExpanded: boolean | undefined, onPress: PressTraits['onPress']) =>
  isExpanded !== undefined &&
  onPress && {
    accessibilityActions: isExpanded
      ? [{ name: 'collapse', label: designSystemTexts('show_less') }]
      : [{ name: 'expand', label: designSystemTexts('show_more') }],
    onAccessibilityAction: () => onPress(),
  };

/** Android reads a button of this kind as "not checked" unless it is told otherwise, also one that is selected. */
const getToggleState = ({ selected, ...state }: NonNullable<PressTraits['accessibilityState']> = {}) =>
  Platform.OS === 'android' ? { checked: selected, ...state } : { selected, ...state };
