import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { HamburgerFill18Icon } from '../../../design-system/icons';
import { homeHeaderTexts } from './homeHeaderTexts';

const analyticsEvents = createAnalyticsEvents('MENU_BUTTON');

interface MenuProps {
  /** The screen that shows the menu button, for analytics. */
  origin: string;
  onPress: () => void;
}

export const Menu = ({ origin, onPress }: MenuProps) => (
  <Button
    variant="floating"
    size="sm"
    leftIcon={<HamburgerFill18Icon />}
    accessibilityLabel={homeHeaderTexts('menu')}
    maxFontSizeMultiplier={LARGEST_IN_BAR}
    hitSlop={12}
    onPress={() => {
      onPress();
      analyticsEvents.MENU_BUTTON({ origin });
    }}
  >
    {homeHeaderTexts('menu')}
  </Button>
);
