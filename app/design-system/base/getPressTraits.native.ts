import type { PressTraits } from './types';

export const getPressTraits = ({ accessible, accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessible,
  // Android's screen reader stops at whatever can be clicked, and a focusable area can.
  ...(accessible === false && { focusable: false }),
  accessibilityRole,
  accessibilityState,
  onPress,
});
