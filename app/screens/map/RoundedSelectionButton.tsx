/*
 * Draws a rounded button for a row of choices. The caller supplies the colours and keeps track of
 * the selection.
 */
import { PressArea } from '../../design-system/base/PressArea';
import { Text } from '../../design-system/Text';

interface RoundedSelectionButtonProps {
  onPress: () => void;
  buttonText: string;
  backgroundColor: string;
  /** Without a colour there is no border. */
  borderColor?: string | undefined;
  /**
   * Only tells screen readers about the selection. It doesn't change the look, so callers must
   * also pass matching colours.
   */
  isSelected?: boolean;
}

/** One of several choices in a row. */
export const RoundedSelectionButton = ({
  onPress,
  buttonText,
  backgroundColor,
  borderColor,
  isSelected,
}: RoundedSelectionButtonProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={buttonText}
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
    style={(isPressed) => ({
      borderRadius: 24,
      marginRight: 12,
      paddingHorizontal: 24,
      paddingVertical: 10,
      opacity: isPressed ? 0.5 : 1,
      backgroundColor,
      ...(borderColor && { borderWidth: 0.5, borderColor }),
    })}
  >
    <Text variant="md" textAlign="center">
      {buttonText}
    </Text>
  </PressArea>
);
