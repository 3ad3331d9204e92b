import { useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Page } from '../../../components/layout/Page';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useConsentSettings } from '../../../core/consents/consentSettings';
import { isTablet } from '../../../core/device/device';
import { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { Heading } from '../../../design-system/Heading';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { cookiePages } from '../../../platform/buildSettings';
import { CustomiseCookiesDrawer, ThumbsUpIllustration } from '../../cookies';
import { SVGContainer } from '../SVGContainer';
import { getBackgroundByNavigation } from '../waves';
import { cookieStepTexts as text } from './onboardingTexts';

const analyticsEvents = createAnalyticsEvents(
  'ONBOARDING_COOKIES_ALL',
  'ONBOARDING_COOKIES_NECESSARY',
  'ONBOARDING_COOKIES_CUSTOMISE',
);

function getCookiePage(isInSweden: boolean): string {
  if (isInSweden) return isUsingEnglishLanguage() ? cookiePages.sweden.en : cookiePages.sweden.sv;
  return isUsingEnglishLanguage() ? cookiePages.norway.en : cookiePages.norway.no;
}

export function CookieScreen() {
  const navigation = useNavigation();
  const isInSweden = useIsAppRegionSweden();
  const [background] = useState(() => getBackgroundByNavigation(navigation));
  const { acceptAllConsents, acceptOnlyNecessaryConsents } = useConsentSettings();
  const isLandscape = useIsLandscape();
  const hasLargeText = useHasLargeText();
  const drawer = useDisclosure();
  const goOn = (event: keyof typeof analyticsEvents) => {
    analyticsEvents[event]();
    navigation.navigate(OnboardingStackRoute.HAVE_A_GOOD_TRIP);
  };
  const accept = (save: () => Promise<void>, event: keyof typeof analyticsEvents) => () => {
    save().catch(doNothingAndReturnUndefined);
    goOn(event);
  };
  return (
    <>
      <Page
        backgroundColor="mint"
        isFullWidth={!isLandscape}
        isTopmost
        footer={
          <Box gap={2} paddingTop={2}>
            <Button variant="primary" size="md" onPress={accept(acceptAllConsents, 'ONBOARDING_COOKIES_ALL')}>
              {text('accept_all')}
            </Button>
            <Button
              variant="secondary"
              size="md"
              onPress={accept(acceptOnlyNecessaryConsents, 'ONBOARDING_COOKIES_NECESSARY')}
            >
              {text('only_necessary')}
            </Button>
            <Button variant="tertiary" size="sm" alignSelf="center" onPress={drawer.onOpen}>
              {text('customise')}
            </Button>
          </Box>
        }
      >
        {/* In landscape or with large text, the picture would push the text off the screen. */}
        {isLandscape || hasLargeText ? null : (
          <SVGContainer background={background} illustration={<ThumbsUpIllustrationHalf />} />
        )}
        <Box gap={3} paddingTop={isLandscape || hasLargeText ? 5 : 0} paddingHorizontal={isTablet() ? 9 : 3}>
          <Heading variant="xl-display" isScreenTitle>
            {text('header')}
          </Heading>
          <Text variant="sm">{text('body')}</Text>
          <Link variant="primary" size="sm" isExternal href={getCookiePage(isInSweden)}>
            {text('link_text')}
          </Link>
        </Box>
      </Page>
      <CustomiseCookiesDrawer
        isVisible={drawer.isOpen}
        onClose={drawer.onClose}
        onAccept={() => {
          drawer.onClose();
          goOn('ONBOARDING_COOKIES_CUSTOMISE');
        }}
      />
    </>
  );
}

const ThumbsUpIllustrationHalf = () => (
  <Box width="100%" alignItems="center">
    <ThumbsUpIllustration width="50%" />
  </Box>
);
