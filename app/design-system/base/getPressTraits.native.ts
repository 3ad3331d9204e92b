import type { PressTraits } from './types';

export const getPressTraits = ({ accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessibilityRole,
  accessibilityState,
  onPress,
});
