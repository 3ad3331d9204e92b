import { useEffect } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { LinkOutOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import { CoffeeCupIllustration } from './CoffeeCupIllustration';
import { onBoardMenuTexts } from './onBoardMenuTexts';

const analyticsEvents = createAnalyticsEvents(
  'HOME_SCREEN_BERGENSBANEN_MENU_SHOW',
  'HOME_SCREEN_BERGENSBANEN_MENU_CLICK',
);

/** Greets travellers on board and opens the café's menu. */
export function LinkToBergensbanenMenu() {
  useEffect(() => analyticsEvents.HOME_SCREEN_BERGENSBANEN_MENU_SHOW(), []);
  const openMenu = () => {
    analyticsEvents.HOME_SCREEN_BERGENSBANEN_MENU_CLICK();
    links.open(buildSettings.CAFE_MENU_URL).catch(doNothingAndReturnUndefined);
  };
  return (
    <PressableCard
      variant="floating"
      backgroundColor="darkTeal"
      padding={3}
      accessibilityRole="link"
      accessibilityLabel={`${onBoardMenuTexts('welcome')}. ${onBoardMenuTexts('meny_information')}`}
      onPress={openMenu}
    >
      <Box flexDirection="row" alignItems="center" gap={1}>
        <CoffeeCupIllustration width={26} />
        <Text variant="md" fontWeight="bold" color="white" flex={1}>
          {onBoardMenuTexts('welcome')}
        </Text>
        <LinkOutOutline24Icon color="white" />
      </Box>
      <Text variant="sm" color="white" marginTop={1}>
        {onBoardMenuTexts('meny_information')}
      </Text>
    </PressableCard>
  );
}
