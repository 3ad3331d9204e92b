import { useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { colors } from '../../components/colors';
import { TextEntry } from '../../design-system/base/TextEntry';
import { useTheme } from '../../design-system/OrbelProvider';
import { feedbackTexts } from './feedbackTexts';

interface FeedbackMessageFieldProps {
  value: string;
  onChange: (text: string) => void;
}

/** Whoever has chosen a tag that asks for words can write at once. */
export function FeedbackMessageField({ value, onChange }: FeedbackMessageFieldProps) {
  const { textVariants } = useTheme();
  const field = useRef<TextInputInstance>(null);
  useEffect(() => field.current?.focus(), []);
  return (
    <TextEntry
      ref={field}
      multiline
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      accessibilityLabel={feedbackTexts('feedback_text_input_placeholder')}
      placeholder={feedbackTexts('feedback_text_input_placeholder')}
      placeholderTextColor={colors.blueGrey80}
      value={value}
      onChangeText={onChange}
      style={[
        textVariants.md,
        {
          height: 150,
          padding: 12,
          borderRadius: 12,
          borderWidth: 2,
          borderColor: colors.lightGreen,
          color: colors.darkGrey,
          textAlignVertical: 'top',
        },
      ]}
    />
  );
}
