import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';

interface RoundedNavigationButtonProps {
  onPress: () => void;
  text: string;
  secondary?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const base: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 12,
  paddingHorizontal: 24,
  borderRadius: 28,
  borderWidth: 2,
  borderColor: colors.actionGreen,
};

export const RoundedNavigationButton = ({
  onPress,
  text,
  secondary = false,
  style,
  textStyle,
}: RoundedNavigationButtonProps) => (
  <PressArea
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={text}
    style={(isPressed) => [
      base,
      { backgroundColor: secondary ? colors.white : colors.actionGreen, opacity: isPressed ? 0.5 : 1 },
      style,
    ]}
  >
    <Text variant="md" fontWeight="bold" style={[{ color: secondary ? colors.actionGreen : colors.white }, textStyle]}>
      {text}
    </Text>
  </PressArea>
);
