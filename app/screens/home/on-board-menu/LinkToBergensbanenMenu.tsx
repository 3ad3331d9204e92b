import { useEffect } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { LinkOutOutline24Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import { CoffeeCupIllustration } from './CoffeeCupIllustration';

const analyticsEvents = createAnalyticsEvents(
  'HOME_SCREEN_BERGENSBANEN_MENU_SHOW',
  'HOME_SCREEN_BERGENSBANEN_MENU_CLICK',
);

const text = createTextWithBundle({
  welcome: { no: 'Velkommen om bord', sv: 'Välkommen ombord', en: 'Welcome aboard' },
  meny_information: {
    no: `Småsulten? Skrubbsulten? I kaféen finner du varme og kalde retter, og et variert utvalg drikke. Se menyen på ${buildSettings.WEB_DOMAIN}.`,
    sv: `Sugen? Svältande? I caféet kan du välja mellan både varma och kalla rätter, och ett varierat utbud av drycker. Se menyn på ${buildSettings.WEB_DOMAIN}.`,
    en: `Peckish? Starving? In the café you will find hot and cold dishes, and a varied selection of drinks. See the menu at ${buildSettings.WEB_DOMAIN}.`,
  },
});

/** Greets whoever is on board, and opens the café's menu. */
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
      accessibilityLabel={`${text('welcome')}. ${text('meny_information')}`}
      onPress={openMenu}
    >
      <Box flexDirection="row" alignItems="center" gap={1}>
        <CoffeeCupIllustration width={26} />
        <Text variant="md" fontWeight="bold" color="white" flex={1}>
          {text('welcome')}
        </Text>
        <LinkOutOutline24Icon color="white" />
      </Box>
      <Text variant="sm" color="white" marginTop={1}>
        {text('meny_information')}
      </Text>
    </PressableCard>
  );
}
