import { useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { colors } from '../../../components/colors';
import { TextEntry } from '../../../design-system/base/TextEntry';
import { appSurveyTexts } from './appSurveyTexts';

/** For answers in the traveller's own words; one can write as soon as it is there. */
export function SurveyTextField({
  value = '',
  onChange,
}: {
  value?: string | undefined;
  onChange: (text: string) => void;
}) {
  const field = useRef<TextInputInstance>(null);
  useEffect(() => field.current?.focus(), []);
  return (
    <TextEntry
      ref={field}
      multiline
      accessibilityLabel={appSurveyTexts('free_text_placeholder')}
      placeholder={appSurveyTexts('free_text_placeholder')}
      placeholderTextColor={colors.blueGrey80}
      value={value}
      onChangeText={onChange}
      style={{
        height: 150,
        padding: 12,
        fontSize: 16,
        borderWidth: 1,
        borderRadius: 8,
        borderColor: colors.blueGrey80,
        color: colors.darkGrey,
        textAlignVertical: 'top',
      }}
    />
  );
}
