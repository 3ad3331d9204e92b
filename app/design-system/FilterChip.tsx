/*
 * Draws a chip for a filter in use, with an optional icon and a closing icon at the end. It holds
 * no state: a press calls `onRemove`, and the chip disappears when the owner stops rendering it.
 * The look comes from the same getStyles as ChoiceChip's.
 */
import { cloneElement } from 'react';
import { Box, type BoxProps } from './Box';
import type { IconElement } from './Button';
import { PressArea } from './base/PressArea';
import { type ChipSize, type ChipVariant, getChipTextVariant, getStyles } from './chipStyles';
import { CloseOutline18Icon } from './icons';
import { Text } from './Text';

interface FilterChipProps extends Omit<BoxProps, 'children'> {
  children?: string;
  onRemove?: () => void;
  /**
   * Its own colour is overridden with white when the chip is drawn.
   */
  icon?: IconElement;
  /** Ignores presses without changing the look. */
  isDisabled?: boolean;
  variant?: ChipVariant;
  size?: ChipSize;
}

/** An active filter. Pressing it removes the filter. */
export const FilterChip = ({
  children,
  onRemove,
  icon,
  isDisabled = false,
  variant,
  size = 'md',
  accessibilityLabel,
  ...props
}: FilterChipProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    isDisabled={isDisabled}
    onPress={onRemove}
    radius="sm"
  >
    {(isPressed) => {
      const state = { variant, size, isPressed, hasIcon: Boolean(icon), hasText: Boolean(children) };
      // A filter shown here is active, so the chip has the checked look throughout. `isDisabled`
      // is fixed to false for the styles alone; PressArea gets the real value.
      const styles = getStyles({ ...state, isFilterChip: true, isDisabled: false, isChecked: true });
      return (
        <Box {...styles.container} {...props}>
          <Box {...styles.containerBorder}>
            {icon && cloneElement(icon, { color: 'white' })}
            {children !== undefined && (
              <Text variant={getChipTextVariant(size)} {...styles.text}>
                {children}
              </Text>
            )}
            <CloseOutline18Icon color="white" alignSelf="center" />
          </Box>
        </Box>
      );
    }}
  </PressArea>
);
