import type { PressTraits } from './types';

export const getPressTraits = ({ accessible, accessibilityRole, accessibilityState, onPress }: PressTraits) => ({
  accessible,
  accessibilityRole,
  accessibilityState,
  onPress,
});
