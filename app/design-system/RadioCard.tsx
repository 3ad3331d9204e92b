import { BaseCard } from './BaseCard';
import type { BoxProps } from './Box';
import { getCardStyles } from './base/cardStyles';
import { PressArea } from './base/PressArea';

interface RadioCardProps extends BoxProps {
  variant?: 'floating' | 'base';
  isSelected?: boolean;
  onChange?: (isSelected: boolean) => void;
  isDisabled?: boolean;
}

/** A card as one option of a choice. The owner decides which one is selected. */
export const RadioCard = ({
  variant,
  isSelected = false,
  onChange,
  isDisabled = false,
  accessibilityLabel,
  ...props
}: RadioCardProps) => (
  <PressArea
    accessibilityRole="radio"
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ selected: isSelected, disabled: isDisabled }}
    isDisabled={isDisabled}
    onPress={() => onChange?.(!isSelected)}
    radius="md"
    style={{ flex: 1 }}
  >
    {(isPressed) => (
      <BaseCard {...getCardStyles({ variant, isPressed, isDisabled, isSelected }).container} {...props} />
    )}
  </PressArea>
);
