import { Button } from '../../../design-system/Button';
import { SettingsX1Outline24Icon } from '../../../design-system/icons';
import { homeScreenSettingsTexts } from './homeScreenSettingsTexts';

export const SettingsButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="tertiary"
    size="sm"
    style={{ alignSelf: 'center' }}
    leftIcon={<SettingsX1Outline24Icon />}
    accessibilityLabel={homeScreenSettingsTexts('adjust_accessibility')}
    onPress={onPress}
  >
    {homeScreenSettingsTexts('adjust')}
  </Button>
);
