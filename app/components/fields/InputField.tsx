import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type BlurEvent,
  type ColorValue,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { TextEntry } from '../../design-system/base/TextEntry';
import { useFloatingLabel } from '../../design-system/base/useFloatingLabel';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { CloseOutline24Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { isFocusedByTabKey, isFocusGoingTo, keepFocusInField } from './fieldFocus';
import { inputFieldTexts } from './fieldTexts';

type PassedOn =
  | 'autoComplete'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'returnKeyType'
  | 'maxLength'
  | 'onSubmitEditing'
  | 'autoCorrect'
  | 'spellCheck'
  | 'selectTextOnFocus'
  | 'accessibilityRole';

export interface InputFieldProps extends Pick<TextInputProps, PassedOn> {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  icon?: ReactElement;
  /** Clears the value. If missing, there is no clear button. */
  onClear?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  autofocus?: boolean;
  accessibilityLabel?: string;
  /** A line below the value, hidden from screen readers. */
  description?: string | undefined;
  isInvalid?: boolean;
  /** For the upper of two joined fields: adds a line between them. */
  isTopField?: boolean;
  /** Style of the frame. Its border colour applies while the field isn't focused. */
  style?: StyleProp<ViewStyle>;
  textRef?: Ref<TextInputInstance>;
}

const HEIGHT = 60;
const BORDER = 2;
const DESCRIPTION = 18;
/** Height of the label at full size. */
const LABEL_LINE = 30;
/** Limits the text size, as names of stations and streets have only one line and often differ at the end. */
const LARGEST_GROWTH = 1.5;

/** A single-line field whose placeholder moves up and becomes the label. */
export function InputField({
  value,
  onChange,
  placeholder,
  icon,
  onClear,
  onFocus,
  onBlur,
  autofocus = false,
  accessibilityLabel = placeholder,
  accessibilityRole = 'search',
  description,
  isTopField = false,
  style,
  textRef,
  ...input
}: InputFieldProps) {
  const { colors, spacing } = useTheme();
  const growth = useTextGrowth();
  const { hasFocus, field, clearButton, focus, begin, blur } = useFieldFocus({ onFocus, onBlur });
  useImperativeHandle(textRef, () => field.current as TextInputInstance, [field]);
  const given = StyleSheet.flatten(style) ?? {};
  const height = (typeof given.height === 'number' ? given.height : HEIGHT) + (description ? DESCRIPTION : 0);
  const {
    borderColor = colors.white,
    borderBottomColor = given.borderColor ?? (isTopField ? colors.mint : colors.white),
  } = given;

  return (
    <Animated.View
      style={[
        { flexDirection: 'row', alignItems: 'center', borderWidth: BORDER, backgroundColor: colors.white },
        style,
        {
          height: height * growth,
          borderColor: useBorderColor(hasFocus, borderColor),
          borderBottomColor: useBorderColor(hasFocus, borderBottomColor),
        },
      ]}
    >
      {icon ? <Box marginLeft={2}>{icon}</Box> : null}
      <Box flex={1} alignSelf="stretch" marginLeft={2}>
        <FloatingLabel text={placeholder} isRaised={hasFocus || value !== ''} height={height} />
        <TextEntry
          autoCorrect
          spellCheck
          {...input}
          ref={field}
          value={value}
          maxFontSizeMultiplier={LARGEST_GROWTH}
          onChangeText={onChange}
          autoFocus={autofocus}
          accessibilityLabel={accessibilityLabel}
          accessibilityRole={accessibilityRole}
          onFocus={focus}
          onKeyPress={({ nativeEvent: { key } }) => key !== 'Tab' && key !== 'Shift' && begin()}
          onBlur={blur}
          style={{ flex: 1, fontSize: 20, paddingTop: spacing[2] * growth, color: colors.black }}
        />
        {description ? <Description text={description} /> : null}
      </Box>
      {value !== '' && onClear && hasFocus ? (
        <View ref={clearButton} {...keepFocusInField} onBlur={blur}>
          <ClearButton
            onPress={() => {
              onClear();
              field.current?.focus();
            }}
          />
        </View>
      ) : null}
    </Animated.View>
  );
}

const Description = ({ text }: { text: string }) => (
  <Text
    variant="xs"
    color="darkGrey"
    numberOfLines={1}
    maxFontSizeMultiplier={LARGEST_GROWTH}
    marginBottom={0.5}
    aria-hidden
  >
    {text}
  </Text>
);

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="ghost"
    leftIcon={<CloseOutline24Icon />}
    marginRight={3}
    accessibilityLabel={inputFieldTexts('clearInputFieldText')}
    onPress={onPress}
  />
);

/** The field counts as focused while its clear button is, so that the button stays. */
function useFieldFocus({ onFocus, onBlur }: Pick<InputFieldProps, 'onFocus' | 'onBlur'>) {
  const [hasFocus, setHasFocus] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const clearButton = useRef<ViewInstance>(null);
  const isInUse = useRef(false);
  const begin = () => {
    if (!isInUse.current) onFocus?.();
    isInUse.current = true;
  };
  const focus = () => {
    if (!hasFocus && !isFocusedByTabKey()) begin();
    setHasFocus(true);
  };
  const blur = (event: BlurEvent) => {
    if (isFocusGoingTo(clearButton.current, event) || isFocusGoingTo(field.current, event)) return;
    setHasFocus(false);
    if (isInUse.current) onBlur?.();
    isInUse.current = false;
  };
  return { hasFocus, field, clearButton, focus, begin, blur };
}

/** The label: centred in an empty field, small at the top left otherwise. */
function FloatingLabel({ text, isRaised, height }: { text: string; isRaised: boolean; height: number }) {
  const growth = useTextGrowth();
  const restOffset = ((height - 2 * BORDER) * growth - LABEL_LINE * Math.min(growth, LARGEST_GROWTH)) / 2;
  const { onLayout, scale, translateX, translateY } = useFloatingLabel({
    isLifted: isRaised,
    duration: 300,
    easing: LABEL_EASING,
    // The raised label is scaled to 0.7 around its centre, which leaves 0.15 of its width free on each side.
    getShift: ({ width }) => ({ x: [0, -0.15 * width], y: [restOffset, 0] }),
  });
  return (
    <Animated.View
      aria-hidden
      onLayout={onLayout}
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        // The raised label is scaled to 0.7, so this width fills the field.
        maxWidth: isRaised ? '142%' : '100%',
        pointerEvents: 'none',
        transform: [{ translateX }, { translateY }, { scale }],
      }}
    >
      <Text variant="lg" fontSize={20} numberOfLines={1} maxFontSizeMultiplier={LARGEST_GROWTH}>
        {text}
      </Text>
    </Animated.View>
  );
}

const LABEL_EASING = Easing.bezier(0.22, 0.64, 0.41, 0.99);
const BORDER_EASING = Easing.bezier(0.24, 0.49, 0.47, 0.82);

function useBorderColor(hasFocus: boolean, atRest: ColorValue) {
  const focused = useTheme().colors.pine;
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: hasFocus ? 1 : 0,
      duration: 300,
      easing: BORDER_EASING,
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [progress, hasFocus]);
  return progress.interpolate({ inputRange: [0, 1], outputRange: [String(atRest), focused] });
}
