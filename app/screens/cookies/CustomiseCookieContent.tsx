import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { readConsents, toConsentSettings, useConsentSettings } from '../../core/consents/consentSettings';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Button } from '../../design-system/Button';
import { useFocusWhenShown } from '../../design-system/base/useFocusWhenShown';
import { Link } from '../../design-system/Link';
import { Text } from '../../design-system/Text';
import { CookieToggle } from './CookieToggle';
import { cookieTexts as text } from './cookieTexts';

const analyticsEvents = createAnalyticsEvents('COOKIES_ACCEPT_CUSTOMISE');

/** Cookie settings, which take effect only when accepted. */
export function CustomiseCookieContent({ onAccept }: { onAccept: () => void }) {
  const { currentConsentSettings, acceptSelectedConsents } = useConsentSettings();
  const [choice, setChoice] = useState({ statistics: true, marketing: true });
  useEffect(() => {
    if (currentConsentSettings) setChoice(readConsents(currentConsentSettings));
  }, [currentConsentSettings]);
  const accept = () => {
    acceptSelectedConsents(toConsentSettings(choice.statistics, choice.marketing)).catch(doNothingAndReturnUndefined);
    analyticsEvents.COOKIES_ACCEPT_CUSTOMISE();
    onAccept();
  };
  return (
    <ScrollView contentContainerStyle={{ gap: 16, paddingBottom: 16 }}>
      <DrawerHeader ref={useFocusWhenShown()}>{text('customise_cookies')}</DrawerHeader>
      <Text variant="sm">{text('you_can_choose')}</Text>
      <Link variant="primary" size="sm" isExternal href={text('read_more_url')}>
        {text('learn_more_about_cookies')}
      </Link>
      <CookieToggle
        title={text('necessary_cookies')}
        description={text('necessary_cookies_description')}
        isDisabled
        side="right"
        onValueChange={doNothingAndReturnUndefined}
      />
      {(['statistics', 'marketing'] as const).map((kind) => (
        <CookieToggle
          key={kind}
          title={text(kind === 'statistics' ? 'statistics_and_analysis_cookies' : 'marketing_cookies')}
          description={text(
            kind === 'statistics' ? 'statistics_and_analysis_cookies_description' : 'marketing_cookies_description',
          )}
          side={choice[kind] ? 'right' : 'left'}
          onValueChange={() => setChoice({ ...choice, [kind]: !choice[kind] })}
        />
      ))}
      <Link variant="primary" size="sm" isExternal href={text('read_more_url')}>
        {text('marketing_cookies_link_text')}
      </Link>
      <Button variant="primary" size="lg" onPress={accept}>
        {text('accept_selected')}
      </Button>
    </ScrollView>
  );
}
