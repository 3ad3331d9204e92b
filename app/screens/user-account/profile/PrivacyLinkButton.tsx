import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '../../../design-system/Button';
import { LinkOutOutline18Icon } from '../../../design-system/icons';

interface PrivacyLinkButtonProps {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const PrivacyLinkButton = ({ text, onPress, style }: PrivacyLinkButtonProps) => (
  <Button
    variant="tertiary"
    size="sm"
    rightIcon={<LinkOutOutline18Icon />}
    onPress={onPress}
    style={[{ alignSelf: 'flex-start' }, style]}
  >
    {text}
  </Button>
);
