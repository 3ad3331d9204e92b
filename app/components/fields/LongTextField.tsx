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
  /** Names the field, also to the eye once there is text in place of the placeholder; else the placeholder does. */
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
  const { colors, spacing, strokes } = useTheme();
  const growth = Math.min(useTextGrowth(), LARGEST_IN_BAR);
  const field = useRef<TextInputInstance>(null);
  const [hasFocus, setHasFocus] = useState(false);
  useEffect(() => {
    if (takesFocus) field.current?.focus();
  }, [takesFocus]);
  const borderWidth = hasFocus ? strokes.md : fieldFrame.borderWidth;
  // Keeps the text in its place when the border grows.
  const padding = spacing[2] - borderWidth;
  const hasLabel = value !== '';
  return (
    <Box
      backgroundColor="white"
      borderRadius={fieldFrame.borderRadius}
      borderColor={hasFocus ? 'greenHaze' : fieldFrame.borderColor}
      style={{ height: height * growth, borderWidth }}
      // A press on the label belongs to the field too.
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
