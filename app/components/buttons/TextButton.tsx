import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';
import { commonButtonTexts } from './commonButtonTexts';

interface TextButtonProps {
  onPress?: () => void;
  text?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textColor?: string;
  textOnly?: boolean;
}

const base = { borderRadius: 4, paddingHorizontal: 12, paddingVertical: 8 };

export const TextButton = memo(function TextButton({
  onPress,
  text,
  accessibilityLabel,
  accessibilityHint,
  disabled = false,
  style,
  textColor,
  textOnly = false,
}: TextButtonProps) {
  const background = disabled ? colors.blueGrey20 : colors.lightGreen20;
  return (
    <PressArea
      feedback="dim"
      hitSlop={6}
      onPress={onPress}
      isDisabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel || text}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ disabled }}
      style={[base, { backgroundColor: textOnly ? colors.transparent : background }, style]}
    >
      <Text
        variant="sm"
        fontWeight="bold"
        letterSpacing={0.5}
        color={disabled ? 'dimGrey' : 'pine'}
        style={textColor ? { color: textColor } : undefined}
      >
        {text || commonButtonTexts('text_button_default_text')}
      </Text>
    </PressArea>
  );
});
