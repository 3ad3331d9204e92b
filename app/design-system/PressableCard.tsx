import type { AccessibilityRole } from 'react-native';
import { BaseCard } from './BaseCard';
import type { BoxProps } from './Box';
import { getCardStyles } from './base/cardStyles';
import { PressArea } from './base/PressArea';

interface PressableCardProps extends BoxProps {
  variant?: 'floating' | 'base' | 'accent';
  onPress?: (() => void) | undefined;
  isDisabled?: boolean;
  accessibilityRole?: AccessibilityRole;
}

/** A card that acts as a button. */
export const PressableCard = ({
  variant,
  onPress,
  isDisabled = false,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'button',
  ...props
}: PressableCardProps) => (
  <PressArea
    accessibilityRole={accessibilityRole}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    accessibilityState={{ disabled: isDisabled }}
    isDisabled={isDisabled}
    onPress={onPress}
    radius="md"
    style={{ flex: 1 }}
  >
    {(isPressed) => <BaseCard {...getCardStyles({ variant, isPressed, isDisabled }).container} {...props} />}
  </PressArea>
);
