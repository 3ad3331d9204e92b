import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { HamburgerFill18Icon } from '../../../design-system/icons';
import { homeHeaderTexts } from './homeHeaderTexts';

const analyticsEvents = createAnalyticsEvents('MENU_BUTTON');

/** How far a title beside the bell and the menu grows: its longest word still fits. */
export const LARGEST_BESIDE_MENU = 1.25;

interface MenuProps {
  /** The screen that it stands on. */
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
