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
  icon?: IconElement;
  /** Stops presses, and changes nothing of the look. */
  isDisabled?: boolean;
  variant?: ChipVariant;
  size?: ChipSize;
}

/** A filter that is on; a press removes it. */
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
