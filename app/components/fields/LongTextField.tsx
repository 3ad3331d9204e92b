import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, type TextInputKeyPressEvent } from 'react-native';
import { TextEntry } from '../../design-system/base/TextEntry';
import { useTheme } from '../../design-system/OrbelProvider';
import { fieldFrame } from './fieldFrame';

interface LongTextFieldProps {
  value: string | undefined;
  onChange: (text: string) => void;
  onBlur?: () => void;
  height?: number;
  placeholder: string;
  /** What screen readers call the field; else the placeholder. */
  label?: string;
  maxLength?: number;
  /** Whoever asked for the field can write at once. */
  takesFocus?: boolean;
  /** The return key closes the keyboard, and begins no new line. */
  endsWithReturn?: boolean;
}

function closeKeyboardOnEnterPressed(event: TextInputKeyPressEvent): void {
  if (event.nativeEvent.key !== 'Enter') return;
  event.preventDefault();
  Keyboard.dismiss();
}

/** A field for some lines of text. */
export function LongTextField({
  value = '',
  onChange,
  onBlur,
  height = 150,
  placeholder,
  label = placeholder,
  maxLength,
  takesFocus = false,
  endsWithReturn = false,
}: LongTextFieldProps) {
  const { colors, borderRadii, spacing, strokes } = useTheme();
  const field = useRef<TextInputInstance>(null);
  const [hasFocus, setHasFocus] = useState(false);
  useEffect(() => {
    if (takesFocus) field.current?.focus();
  }, [takesFocus]);
  const borderWidth = hasFocus ? strokes.md : fieldFrame.borderWidth;
  return (
    <TextEntry
      ref={field}
      multiline
      value={value}
      onChangeText={onChange}
      maxLength={maxLength}
      onFocus={() => setHasFocus(true)}
      onBlur={() => {
        setHasFocus(false);
        onBlur?.();
      }}
      {...(endsWithReturn && {
        submitBehavior: 'blurAndSubmit',
        returnKeyType: 'done',
        onKeyPress: closeKeyboardOnEnterPressed,
      })}
      placeholder={placeholder}
      placeholderTextColor={colors.dimGrey}
      accessibilityLabel={label}
      style={{
        height,
        fontSize: 16,
        textAlignVertical: 'top',
        backgroundColor: colors.white,
        borderRadius: borderRadii[fieldFrame.borderRadius],
        borderWidth,
        borderColor: hasFocus ? colors.greenHaze : colors[fieldFrame.borderColor],
        // Keeps the text in its place when the border grows.
        padding: spacing[2] - borderWidth,
      }}
    />
  );
}
