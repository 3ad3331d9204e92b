import { StyleSheet } from 'react-native';
import { InputField, type InputFieldProps } from '../../../components/fields/InputField';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

interface InputFieldWithValidationProps extends InputFieldProps {
  errorText?: string;
  showErrorText: boolean;
}

/** An input field that can say below what is wrong with its text. */
export function InputFieldWithValidation({ errorText, showErrorText, style, ...field }: InputFieldWithValidationProps) {
  const { colors } = useTheme();
  const look = { borderRadius: 12, borderColor: showErrorText ? colors.brightRed : colors.silver };
  return (
    <Box>
      <InputField {...field} style={StyleSheet.flatten([look, style])} />
      {showErrorText && errorText ? (
        <Text variant="xs" color="brightRed" marginTop={1} accessibilityLiveRegion="polite">
          {errorText}
        </Text>
      ) : null}
    </Box>
  );
}
