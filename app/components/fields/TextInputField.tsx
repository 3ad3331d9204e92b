import { type ReactNode, type Ref, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TextEntry } from '../../design-system/base/TextEntry';
import { FieldWithError } from '../../design-system/FieldWithError';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { textStyles } from '../textStyles';
import { textInputFieldTexts } from './fieldTexts';

export interface TextInputFieldProps extends Omit<TextInputProps, 'onChange' | 'onBlur' | 'style'> {
  label: string;
  value: string;
  onChange: (text: string) => void;
  /** Called after the field has lost the focus. */
  onBlur?: () => void;
  errorMessage?: string | undefined;
  isOptionalField?: boolean;
  style?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  /** Shown at the right end of the input area. */
  children?: ReactNode;
  textRef?: Ref<TextInputInstance>;
}

/** A labelled text field with an underline that is animated on focus. */
export function TextInputField({
  label,
  value,
  onChange,
  onBlur,
  onFocus,
  errorMessage,
  isOptionalField = false,
  style,
  textInputStyle,
  children,
  textRef,
  editable = true,
  accessibilityLabel = label,
  ...input
}: TextInputFieldProps) {
  const line = useRef(new Animated.Value(100)).current;
  const [isFocused, setIsFocused] = useState(false);
  const getStateColor = (atRest: string) => {
    if (isFocused) return colors.actionGreen;
    return errorMessage ? colors.errorRed : atRest;
  };

  return (
    <View style={style}>
      <FieldWithError error={errorMessage}>
        <Label text={label} isOptional={isOptionalField} color={getStateColor(colors.darkGrey)} />
        <View style={{ flexDirection: 'row', backgroundColor: colors.blueGrey05 }}>
          <TextEntry
            autoCorrect={false}
            enablesReturnKeyAutomatically
            clearButtonMode="while-editing"
            {...input}
            accessibilityLabel={accessibilityLabel}
            ref={textRef}
            value={value}
            onChangeText={onChange}
            isDisabled={!editable}
            isInvalid={!!errorMessage}
            onFocus={(event) => {
              setIsFocused(true);
              line.setValue(0);
              Animated.timing(line, {
                toValue: 100,
                duration: 300,
                easing: Easing.out(Easing.ease),
                useNativeDriver: false,
              }).start();
              onFocus?.(event);
            }}
            onBlur={() => {
              setIsFocused(false);
              onBlur?.();
            }}
            style={[textStyles.inputText, inputStyle, textInputStyle]}
          />
          {children}
        </View>
        <Animated.View
          style={{
            height: 2,
            width: line.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }),
            backgroundColor: getStateColor(colors.blueGrey80),
          }}
        />
      </FieldWithError>
    </View>
  );
}

const inputStyle = {
  paddingHorizontal: SIZES.MD,
  paddingVertical: SIZES.SM,
  color: colors.darkGrey,
  flex: 1,
  marginRight: 10,
};

const Label = ({ text, isOptional, color }: { text: string; isOptional: boolean; color: string }) => (
  <Text variant="sm" style={{ fontFamily: 'TavoSans-Bold', color, marginBottom: 8 }}>
    {text}
    {isOptional ? (
      <Text style={{ fontFamily: 'TavoSans-Regular', color }}>{` (${textInputFieldTexts('optional')})`}</Text>
    ) : null}
  </Text>
);
