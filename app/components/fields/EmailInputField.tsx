import { TextInputField, type TextInputFieldProps } from './TextInputField';

export const EmailInputField = (props: TextInputFieldProps) => (
  <TextInputField
    keyboardType="email-address"
    textContentType="emailAddress"
    autoComplete="email"
    autoCapitalize="none"
    {...props}
  />
);
