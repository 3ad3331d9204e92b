import { cloneElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type TextInputInstance, type TextInputProps } from 'react-native';
import { Box, type BoxProps } from './Box';
import type { IconElement } from './Button';
import { TextEntry } from './base/TextEntry';
import { useFloatingLabel } from './base/useFloatingLabel';
import { LARGEST_IN_BAR, useHasLargeText, useTextGrowth } from './base/useTextGrowth';
import { useTheme } from './OrbelProvider';
import type { StyleProps } from './styleProps';
import { Text } from './Text';
import type { ColorName, Theme } from './theme';

export type InputProps = Omit<BoxProps, 'children' | 'onBlur' | 'onFocus' | 'ref'> &
  Partial<
    Pick<
      TextInputProps,
      | 'autoCapitalize'
      | 'autoComplete'
      | 'inputMode'
      | 'returnKeyType'
      | 'spellCheck'
      | 'autoCorrect'
      | 'maxLength'
      | 'onSubmitEditing'
    >
  > & {
    label?: string | undefined;
    value?: string | undefined;
    onChange?: ((text: string) => void) | undefined;
    onFocus?: (() => void) | undefined;
    onBlur?: (() => void) | undefined;
    leftIcon?: IconElement | undefined;
    rightIcon?: IconElement | undefined;
    isDisabled?: boolean | undefined;
    isInvalid?: boolean | undefined;
    autoFocus?: boolean | undefined;
    ref?: Ref<TextInputInstance> | undefined;
  };

function getCapitals({ inputMode, autoComplete }: InputProps): InputProps['autoCapitalize'] {
  if (inputMode === 'email') return 'none';
  return autoComplete?.endsWith('name') ? 'words' : 'sentences';
}

/** A text field whose label moves up when there is text. The owner holds the text. */
export function Input({
  label,
  value,
  onChange,
  onFocus,
  onBlur,
  leftIcon,
  rightIcon,
  isDisabled = false,
  isInvalid = false,
  autoFocus = false,
  accessibilityLabel,
  accessibilityRole,
  autoComplete,
  inputMode,
  autoCapitalize = getCapitals({ inputMode, autoComplete }),
  returnKeyType,
  maxLength,
  onSubmitEditing,
  spellCheck = true,
  autoCorrect = true,
  ref,
  ...boxProps
}: InputProps) {
  const { colors, strokes } = useTheme();
  const growth = useTextGrowth();
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance, []);
  const [hasFocus, setHasFocus] = useState(autoFocus);
  // Browsers report no blur event when a focused field is disabled.
  if (hasFocus && isDisabled) setHasFocus(false);
  const hasValue = !!value;
  const border = getBorderStyles({ hasFocus, isDisabled, isInvalid, hasValue }, strokes);

  return (
    <Frame
      border={border}
      leftIcon={leftIcon && getStylizedIcon(leftIcon, isDisabled)}
      rightIcon={rightIcon && getStylizedIcon(rightIcon, isDisabled)}
      // Pressing the label or an icon focuses the field.
      onStartShouldSetResponder={() => !isDisabled}
      onResponderRelease={() => field.current?.focus()}
      {...boxProps}
    >
      {label ? <FloatingLabel label={label} hasFocus={hasFocus} hasValue={hasValue} /> : null}
      <TextEntry
        ref={field}
        value={value ?? ''}
        onChangeText={onChange}
        onFocus={() => {
          setHasFocus(true);
          onFocus?.();
        }}
        onBlur={() => {
          setHasFocus(false);
          onBlur?.();
        }}
        isDisabled={isDisabled}
        isInvalid={isInvalid}
        accessibilityLabel={accessibilityLabel || label}
        accessibilityRole={accessibilityRole}
        autoFocus={autoFocus}
        autoComplete={autoComplete}
        autoCapitalize={autoCapitalize}
        autoCorrect={autoCorrect}
        spellCheck={spellCheck}
        inputMode={inputMode}
        returnKeyType={returnKeyType}
        maxLength={maxLength}
        onSubmitEditing={onSubmitEditing}
        style={{
          color: isDisabled ? colors.dimGrey : colors.darkGrey,
          fontSize: 18,
          position: 'relative',
          top: hasValue ? 6 * growth : 0,
        }}
      />
    </Frame>
  );
}

interface FrameProps extends BoxProps {
  border: ReturnType<typeof getBorderStyles>;
  leftIcon: ReactNode;
  rightIcon: ReactNode;
}

/** The border, with the text between its icons. */
function Frame({ border, leftIcon, rightIcon, children, ...props }: FrameProps) {
  const { strokes } = useTheme();
  return (
    <Box
      flexDirection="row"
      minHeight={20 + 40 * useTextGrowth()}
      borderRadius="sm"
      borderStyle="solid"
      paddingHorizontal={2}
      paddingVertical={1.5}
      {...border}
      {...props}
    >
      {/* The margin compensates for the thicker border, so that the content doesn't move. */}
      <Box flex={1} flexDirection="row" alignItems="center" style={{ margin: strokes.sm - border.borderWidth }}>
        {leftIcon ? <Box marginRight={1}>{leftIcon}</Box> : null}
        <Box flex={1} alignSelf="stretch" justifyContent="center">
          {children}
        </Box>
        {rightIcon ? <Box marginLeft={1}>{rightIcon}</Box> : null}
      </Box>
    </Box>
  );
}

interface FloatingLabelProps {
  label: string;
  hasFocus: boolean;
  hasValue: boolean;
}

/** Hidden from screen readers, which read the label with the field itself. */
function FloatingLabel({ label, hasFocus, hasValue }: FloatingLabelProps) {
  const canWrap = useHasLargeText() && !hasValue;
  const { onLayout, scale, translateX, translateY } = useFloatingLabel({
    isLifted: hasValue,
    duration: 100,
    getShift: ({ width, height }) => ({ x: [0, -0.2 * width], y: [0, -0.7 * height] }),
  });
  return (
    <Animated.View
      onLayout={onLayout}
      aria-hidden
      style={[
        // The raised label is scaled to 0.7, so this width fills the field.
        { position: 'absolute', maxWidth: hasValue ? '142%' : '100%', pointerEvents: 'none' },
        (hasFocus || hasValue) && { transform: [{ scale }, { translateY }, { translateX }] },
      ]}
    >
      <Text variant="md" color="dimGrey" numberOfLines={canWrap ? 2 : 1} maxFontSizeMultiplier={LARGEST_IN_BAR}>
        {label}
      </Text>
    </Animated.View>
  );
}

interface FieldState {
  hasFocus: boolean;
  isDisabled: boolean;
  isInvalid: boolean;
  hasValue: boolean;
}

/** Focus has priority, so errors only show once the traveller has left the field. */
function getBorderStyles({ hasFocus, isDisabled, isInvalid, hasValue }: FieldState, { sm, md }: Theme['strokes']) {
  const border = (borderWidth: number, borderColor: ColorName, backgroundColor: ColorName = 'white') =>
    ({ borderWidth, borderColor, backgroundColor }) satisfies StyleProps;
  if (hasFocus) return border(md, 'greenHaze');
  if (isDisabled) return border(sm, 'steel', 'lightGrey');
  if (isInvalid) return border(md, 'brightRed');
  if (hasValue) return border(md, 'darkGrey');
  return border(sm, 'blackAlpha.400');
}

const getStylizedIcon = (icon: IconElement, isDisabled: boolean) =>
  isDisabled ? cloneElement(icon, { color: 'dimGrey' }) : icon;
