import { fieldFrame } from '../../../../components/fields/fieldFrame';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { LARGEST_IN_BAR, useTextGrowth } from '../../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';

interface FakeInputFieldButtonProps {
  onPress: () => void;
  value?: string | undefined;
  placeholder: string;
  shouldShowError?: boolean;
  accessibilityLabel: string;
  /** Fills the full width instead of fitting its content. */
  stretchToFit?: boolean;
}

/** Looks like a text field, but opens another way of entering the value. */
export function FakeInputFieldButton({
  onPress,
  value,
  placeholder,
  shouldShowError = false,
  accessibilityLabel,
  stretchToFit = false,
}: FakeInputFieldButtonProps) {
  const { spacing, strokes } = useTheme();
  const growth = useTextGrowth();
  // The margin makes up for the thicker border, so that the field doesn't move.
  const borderWidth = shouldShowError ? strokes.md : strokes.sm;
  return (
    <PressArea
      feedback="dim"
      radius={fieldFrame.borderRadius}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={value ? `${accessibilityLabel}, ${value}` : accessibilityLabel}
      style={{ alignSelf: stretchToFit ? 'stretch' : 'flex-start' }}
    >
      <Box
        minHeight={20 + 40 * growth}
        minWidth={96}
        justifyContent="center"
        backgroundColor="white"
        borderStyle="solid"
        borderWidth={borderWidth}
        borderColor={shouldShowError ? 'brightRed' : fieldFrame.borderColor}
        borderRadius={fieldFrame.borderRadius}
        paddingVertical={1}
        style={{ paddingHorizontal: spacing[fieldFrame.paddingHorizontal] + strokes.sm - borderWidth }}
      >
        {value ? (
          <>
            <Text variant="xs" color="dimGrey">
              {placeholder}
            </Text>
            <Text variant="md">{value}</Text>
          </>
        ) : (
          <Text variant="md" color="dimGrey" maxFontSizeMultiplier={LARGEST_IN_BAR}>
            {placeholder}
          </Text>
        )}
      </Box>
    </PressArea>
  );
}
