/*
 * Draws a row of options and highlights the one that matches `selectedValue`. It keeps no state: a
 * press only calls `onChange`, and the highlight moves when the owner passes the new value back.
 * The options share the width evenly, so four of them get 25% each. LARGEST_IN_BAR limits how far
 * their labels grow with the system's font size.
 */
import type { AccessibilityRole } from 'react-native';
import { Box, type BoxProps } from './Box';
import { PressArea } from './base/PressArea';
import { LARGEST_IN_BAR } from './base/useTextGrowth';
import { Text } from './Text';

/**
 * `Value` ties the options, the selection and the handler to the same set of strings. Each value
 * is also the React key, so it must occur only once.
 */
interface ChoiceButtonProps<Value extends string> extends Omit<BoxProps, 'accessibilityRole'> {
  /** The options from left to right. */
  values: readonly { value: Value; label: string }[];
  /**
   * If missing, no option is highlighted.
   */
  selectedValue?: Value | undefined;
  onChange?: (value: Value) => void;
  colorScheme?: 'green' | 'white';
  size?: keyof typeof SIZES;
  /** The role of each option. */
  accessibilityRole?: AccessibilityRole;
}

const SIZES = {
  xs: { variant: 'sm', fontWeight: 'normal', paddingVertical: 0.5 },
  sm: { variant: 'sm', fontWeight: 'normal', paddingVertical: 1 },
  md: { variant: 'sm', fontWeight: 'bold', paddingVertical: 1.5 },
  lg: { variant: 'md', fontWeight: 'bold', paddingVertical: 2 },
} as const;

/** Chooses one of a few values. */
export function ChoiceButton<Value extends string>({
  values,
  selectedValue,
  onChange,
  colorScheme,
  size = 'xs',
  accessibilityRole = 'togglebutton',
  ...props
}: ChoiceButtonProps<Value>) {
  const isWhite = colorScheme === 'white';
  // Also the background of unselected options, which makes them blend into the bar.
  const ground = isWhite ? 'white' : 'mint';
  // A size outside the table, which only untyped callers can pass, falls back to `xs`.
  const { variant, fontWeight, paddingVertical } = SIZES[size] ?? SIZES.xs;
  return (
    <Box
      flexDirection="row"
      justifyContent="space-around"
      backgroundColor={ground}
      padding={0.5}
      borderRadius="xl"
      borderWidth={isWhite ? 1 : 0}
      borderStyle="solid"
      borderColor="blackAlpha.400"
      {...props}
    >
      {values.map(({ value, label }) => {
        const isSelected = value === selectedValue;
        return (
          <PressArea
            key={value}
            accessibilityRole={accessibilityRole}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onChange?.(value)}
            radius="xl"
            style={{ width: `${100 / values.length}%` }}
          >
            <Box
              backgroundColor={isSelected ? 'pine' : ground}
              paddingVertical={paddingVertical}
              borderRadius="xl"
              alignItems="center"
              justifyContent="center"
            >
              <Text
                variant={variant}
                fontWeight={fontWeight}
                color={isSelected ? 'white' : isWhite ? 'black' : 'darkTeal'}
                textAlign="center"
                maxFontSizeMultiplier={LARGEST_IN_BAR}
                paddingHorizontal={0.5}
              >
                {label}
              </Text>
            </Box>
          </PressArea>
        );
      })}
    </Box>
  );
}
