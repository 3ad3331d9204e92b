import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, type TextInputKeyPressEvent } from 'react-native';
import { Box } from '../../design-system/Box';
import { TextEntry } from '../../design-system/base/TextEntry';
import { LARGEST_IN_BAR, useTextGrowth } from '../../design-system/base/useTextGrowth';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { fieldFrame } from './fieldFrame';

interface LongTextFieldProps {
  value: string | undefined;
  onChange: (text: string) => void;
  onBlur?: () => void;
  height?: number;
  placeholder: string;
  /** The field's name, also shown once text replaces the placeholder. Default: the placeholder. */
  label?: string;
  maxLength?: number;
  /** Focuses the field when it appears. */
  takesFocus?: boolean;
  /** The return key closes the keyboard instead of starting a new line. */
  endsWithReturn?: boolean;
}

function closeKeyboardOnEnterPressed(event: TextInputKeyPressEvent): void {
  if (event.nativeEvent.key !== 'Enter') return;
  event.preventDefault();
  Keyboard.dismiss();
}

/** A multi-line text field. */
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
  const { colors, spacing, strokes } = useTheme();
  const growth = Math.min(useTextGrowth(), LARGEST_IN_BAR);
  const field = useRef<TextInputInstance>(null);
  const [hasFocus, setHasFocus] = useState(false);
  useEffect(() => {
    if (takesFocus) field.current?.focus();
  }, [takesFocus]);
  const borderWidth = hasFocus ? strokes.md : fieldFrame.borderWidth;
  // Compensates for the thicker border, so that the text doesn't move.
  const padding = spacing[2] - borderWidth;
  const hasLabel = value !== '';
  return (
    <Box
      backgroundColor="white"
      borderRadius={fieldFrame.borderRadius}
      borderColor={hasFocus ? 'greenHaze' : fieldFrame.borderColor}
      style={{ height: height * growth, borderWidth }}
      // Pressing the label focuses the field.
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => field.current?.focus()}
    >
      {hasLabel ? (
        <Text
          variant="xs"
          color="dimGrey"
          numberOfLines={2}
          maxFontSizeMultiplier={LARGEST_IN_BAR}
          aria-hidden
          style={{ paddingHorizontal: padding, paddingTop: padding / 2 }}
        >
          {label.replace(/\.$/, '')}
        </Text>
      ) : null}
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
        style={{ flex: 1, fontSize: 16, textAlignVertical: 'top', padding, paddingTop: hasLabel ? 0 : padding }}
      />
    </Box>
  );
}
