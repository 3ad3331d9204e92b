import { StyleSheet } from 'react-native';
import { InputField, type InputFieldProps } from '../../../components/fields/InputField';
import { Box } from '../../../design-system/Box';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { useTheme } from '../../../design-system/OrbelProvider';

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
      <FieldWithError error={showErrorText ? errorText : undefined} errorProps={{ variant: 'xs', marginTop: 1 }}>
        <InputField {...field} isInvalid={showErrorText} style={StyleSheet.flatten([look, style])} />
      </FieldWithError>
    </Box>
  );
}
