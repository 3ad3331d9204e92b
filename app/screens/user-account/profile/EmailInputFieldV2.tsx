import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { profileDetailsTexts } from './profileDetailsTexts';

/** Looks like a text field, but can't be edited. */
export function EmailInputFieldV2({ email, style }: { email: string; style?: StyleProp<ViewStyle> }) {
  const { osloGrey } = useTheme().colors;
  return (
    <Box
      style={[style, { borderColor: osloGrey }]}
      accessible
      accessibilityLabel={`${profileDetailsTexts('your_email_label')} ${email}`}
    >
      <Text variant="xs" color="dimGrey">
        {profileDetailsTexts('email')}
      </Text>
      <Text variant="md" color="dimGrey">
        {email}
      </Text>
    </Box>
  );
}
