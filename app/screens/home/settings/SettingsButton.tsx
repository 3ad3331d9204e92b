import { homeMenuTexts } from '../../../core/texts/homeMenuTexts';
import { Button } from '../../../design-system/Button';
import { SettingsX1Outline24Icon } from '../../../design-system/icons';

export const SettingsButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="tertiary"
    size="sm"
    style={{ alignSelf: 'center' }}
    leftIcon={<SettingsX1Outline24Icon />}
    accessibilityLabel={homeMenuTexts('adjust_accessibility')}
    onPress={onPress}
  >
    {homeMenuTexts('adjust')}
  </Button>
);
