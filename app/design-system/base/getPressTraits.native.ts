import { Platform } from 'react-native';
import { getSpeechLanguageProps } from '../../platform/pageLanguage';
import { designSystemTexts } from '../designSystemTexts';
import type { PressTraits } from './types';

export const getPressTraits = ({ accessible, accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessible,
  ...getSpeechLanguageProps(),
  // Android's screen reader stops at every focusable area.
  ...(accessible === false && { focusable: false }),
  accessibilityRole,
  accessibilityState: accessibilityRole === 'togglebutton' ? getToggleState(accessibilityState) : accessibilityState,
  ...(Platform.OS === 'android' && getUnfolding(accessibilityState?.expanded, onPress)),
  onPress,
});

/** Android's screen reader has menu actions to expand and collapse. The area has to carry them out. */
const getUnfolding = (isExpanded: boolean | undefined, onPress: PressTraits['onPress']) =>
  isExpanded !== undefined &&
  onPress && {
    accessibilityActions: isExpanded
      ? [{ name: 'collapse', label: designSystemTexts('show_less') }]
      : [{ name: 'expand', label: designSystemTexts('show_more') }],
    onAccessibilityAction: () => onPress(),
  };

/** Android reads a toggle button as "not checked" unless `checked` is set, even if it is selected. */
const getToggleState = ({ selected, ...state }: NonNullable<PressTraits['accessibilityState']> = {}) =>
  Platform.OS === 'android' ? { checked: selected, ...state } : { selected, ...state };
