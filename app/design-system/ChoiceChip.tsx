/*
 * Draws a chip whose press flips a checked state, held by the owner or by useControllableState.
 * The checked state and the press state go together to getStyles, which FilterChip uses too, and
 * come back as styles for container, border and text. The icon and the corner radius of the press
 * area follow the checked state as well.
 */
import { cloneElement } from 'react';
import { Box, type BoxProps } from './Box';
import type { IconElement } from './Button';
import { PressArea } from './base/PressArea';
import { type ChipSize, type ChipVariant, getChipTextVariant, getStyles } from './chipStyles';
import { Text } from './Text';
import { useControllableState } from './useControllableState';

interface ChoiceChipProps extends Omit<BoxProps, 'children'> {
  children?: string;
  /** If given, the owner holds the state. */
  isChecked?: boolean;
  defaultChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
  variant?: ChipVariant;
  size?: ChipSize;
  /**
   * Both icons are required, one for each state. Their colour is replaced when drawn: white if
   * checked, `night` if not.
   */
  icon?: { default: IconElement; checked: IconElement };
  isDisabled?: boolean;
}

/** A chip that can be turned on and off. */
export function ChoiceChip({
  children,
  isChecked: value,
  defaultChecked = false,
  onChange,
  variant,
  size = 'md',
  icon,
  isDisabled = false,
  accessibilityLabel,
  ...props
}: ChoiceChipProps) {
  const [isChecked, setIsChecked] = useControllableState({ value, onChange, defaultValue: defaultChecked });
  // Undefined without `icon`, and then nothing is drawn in its place.
  const shownIcon = isChecked ? icon?.checked : icon?.default;
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: isChecked }}
      isDisabled={isDisabled}
      onPress={() => setIsChecked((current) => !current)}
      radius={isChecked ? 'sm' : 'xl'}
    >
      {(isPressed) => {
        const state = {
          variant,
          size,
          isPressed,
          isDisabled,
          isChecked,
          hasIcon: Boolean(icon),
          hasText: Boolean(children),
        };
        // `isFilterChip` tells the shared styles which of the two chips they are for.
        const styles = getStyles({ ...state, isFilterChip: false });
        return (
          <Box {...styles.container} {...props}>
            <Box {...styles.containerBorder}>
              {shownIcon && cloneElement(shownIcon, { color: isChecked ? 'white' : 'night' })}
              {children !== undefined && (
                <Text variant={getChipTextVariant(size)} {...styles.text}>
                  {children}
                </Text>
              )}
            </Box>
          </Box>
        );
      }}
    </PressArea>
  );
}
