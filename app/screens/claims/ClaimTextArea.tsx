import { useState } from 'react';
import { TextEntry } from '../../design-system/base/TextEntry';
import { useTheme } from '../../design-system/OrbelProvider';
import { closeKeyboardOnEnterPressed } from './closeKeyboardOnEnterPressed';

interface ClaimTextAreaProps {
  value: string | undefined;
  onChange: (text: string) => void;
  onBlur?: () => void;
  placeholder: string;
  /** What screen readers call the field; else the placeholder. */
  label?: string;
  height: number;
}

/** Room for several lines of text. */
export function ClaimTextArea({ value = '', onChange, onBlur, placeholder, label, height }: ClaimTextAreaProps) {
  const { colors, borderRadii, spacing, strokes } = useTheme();
  const [hasFocus, setHasFocus] = useState(false);
  const border = hasFocus ? strokes.md : strokes.sm;
  return (
    <TextEntry
      multiline
      value={value}
      onChangeText={onChange}
      onFocus={() => setHasFocus(true)}
      onBlur={() => {
        setHasFocus(false);
        onBlur?.();
      }}
      onKeyPress={closeKeyboardOnEnterPressed}
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      placeholder={placeholder}
      placeholderTextColor={colors.dimGrey}
      accessibilityLabel={label ?? placeholder}
      style={{
        height,
        fontSize: 16,
        textAlignVertical: 'top',
        borderRadius: borderRadii.sm,
        borderWidth: border,
        borderColor: hasFocus ? colors.greenHaze : colors['blackAlpha.400'],
        // Keeps the text in its place when the border grows.
        padding: spacing[2] - border,
      }}
    />
  );
}
