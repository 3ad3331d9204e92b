import { ScrollView } from 'react-native';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { useConsentSettings } from '../../core/consents/consentSettings';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { Link } from '../../design-system/Link';
import { Text } from '../../design-system/Text';
import type { CookieView } from './CookieDrawer';
import { cookieTexts as text } from './cookieTexts';
import { ThumbsUpIllustration } from './ThumbsUpIllustration';

const analyticsEvents = createAnalyticsEvents('COOKIES_ACCEPT_ALL', 'COOKIES_ACCEPT_NECESSARY');

interface DefaultCookieDrawerContentProps {
  setCurrentView: (view: CookieView) => void;
  onClose: () => void;
}

export function DefaultCookieDrawerContent({ setCurrentView, onClose }: DefaultCookieDrawerContentProps) {
  const isLandscape = useIsLandscape();
  const { acceptAllConsents, acceptOnlyNecessaryConsents } = useConsentSettings();
  const accept = (save: () => Promise<void>, event: keyof typeof analyticsEvents) => () => {
    save().catch(doNothingAndReturnUndefined);
    analyticsEvents[event]();
    onClose();
  };
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 16 }}>
      <Box alignItems="center">
        <ThumbsUpIllustration width={isLandscape ? '10%' : '50%'} />
        <DrawerHeader>{text('help')}</DrawerHeader>
        <Text variant="sm" textAlign="center" marginBottom={2}>
          {text('description')}
        </Text>
        <Link variant="primary" size="sm" alignSelf="center" isExternal href={text('read_more_url')}>
          {text('read_more')}
        </Link>
      </Box>
      <Box gap={2} marginTop={3}>
        <Button variant="primary" size="md" onPress={accept(acceptAllConsents, 'COOKIES_ACCEPT_ALL')}>
          {text('accept_all')}
        </Button>
        <Button variant="secondary" size="md" onPress={accept(acceptOnlyNecessaryConsents, 'COOKIES_ACCEPT_NECESSARY')}>
          {text('only_necessary')}
        </Button>
        <Button variant="tertiary" size="sm" alignSelf="center" onPress={() => setCurrentView('CUSTOMISE')}>
          {text('customise')}
        </Button>
      </Box>
    </ScrollView>
  );
}
