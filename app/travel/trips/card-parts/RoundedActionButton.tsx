import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';

interface RoundedActionButtonProps {
  onPress: () => void;
  disabled?: boolean;
  buttonText: string;
}

export const RoundedActionButton = ({ onPress, disabled = false, buttonText }: RoundedActionButtonProps) => (
  <PressArea
    onPress={onPress}
    isDisabled={disabled}
    accessibilityRole="button"
    accessibilityLabel={buttonText}
    style={(isPressed) => ({
      backgroundColor: disabled ? colors.blueGrey60 : colors.actionGreen,
      borderRadius: SIZES.LG,
      opacity: isPressed ? 0.5 : 1,
      paddingHorizontal: SIZES.LG,
      paddingVertical: SIZES.SM,
    })}
  >
    <Text variant="md" fontWeight="bold" color="white" textAlign="center">
      {buttonText}
    </Text>
  </PressArea>
);
