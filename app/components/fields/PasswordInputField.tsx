import { useState } from 'react';
import { View } from 'react-native';
import { TextButton } from '../buttons/TextButton';
import { keepFocusInField } from './fieldFocus';
import { textInputFieldTexts } from './fieldTexts';
import { TextInputField, type TextInputFieldProps } from './TextInputField';

/** A password field with a button that shows and hides the text. */
export function PasswordInputField(props: TextInputFieldProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <TextInputField textContentType="password" autoCapitalize="none" {...props} secureTextEntry={!isShown}>
      <View {...keepFocusInField} style={{ alignSelf: 'center' }}>
        <TextButton
          textOnly
          text={textInputFieldTexts(isShown ? 'hide_password_button' : 'show_password_button')}
          onPress={() => setIsShown(!isShown)}
        />
      </View>
    </TextInputField>
  );
}
