import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { SIZES } from '../../../components/SIZES';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserId } from '../../../core/session/userIdAtom';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { ArrowDownFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { accountEvents } from '../accountEvents';
import { type Consent, getConsentsForUser } from '../api/consentsApi';
import { infoMessage, type Message, ShowMessageIfPresent } from '../profile/ShowMessageIfPresent';
import { ConsentList } from './ConsentList';
import { consentTexts } from './consentTexts';
import { saveConsent } from './saveConsent';
import { useDelayedConsentSave } from './useDelayedConsentSave';

export function ConsentsSettingsScreen() {
  const ownUserId = useUserId() ?? '';
  // The profile may not have been there yet when this was opened.
  const { userId } = useRouteParams<{ userId: string }>();
  const { consents, message, isLoading, isRefreshing, refresh, change } = useConsentsOf(userId || ownUserId);
  return (
    <ScrollView
      contentContainerStyle={{ ...contentWidth, padding: SIZES.MD }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {isLoading ? <ContentLoader /> : null}
      {message ? (
        <>
          <ShowMessageIfPresent message={message} style={{ borderRadius: SIZES.SM }} />
          <RefreshHint onPress={refresh} />
        </>
      ) : null}
      <ConsentList consents={consents} onToggleChange={change} />
    </ScrollView>
  );
}

/** Where nothing can be pulled, as with a keyboard or a mouse, a press does the same. */
const RefreshHint = ({ onPress }: { onPress: () => void }) => (
  <PlatformAwareTouchableOpacity
    onPress={onPress}
    style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: SIZES.MD }}
  >
    <ArrowDownFill18Icon marginRight={1} />
    <Text variant="sm">{consentTexts('pull_to_refresh')}</Text>
  </PlatformAwareTouchableOpacity>
);

function useConsentsOf(userId: string) {
  const [consents, setConsents] = useState<Consent[]>([]);
  const [message, setMessage] = useState<Message>();
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const showError = useCallback(() => setMessage(infoMessage(consentTexts('error_fetching_or_updating_consents'))), []);

  /** Counts what makes an answer that is still under way too old to be shown. */
  const changes = useRef(0);
  const load = useCallback(async () => {
    changes.current += 1;
    const own = changes.current;
    const loaded = await getConsentsForUser(userId).catch(() => undefined);
    if (own !== changes.current) return;
    if (loaded) {
      setConsents(loaded);
      setMessage(undefined);
    } else showError();
    setIsLoading(false);
    setIsRefreshing(false);
  }, [userId, showError]);
  useEffect(() => void load(), [load]);

  const { handleToggleChange, saveNow } = useDelayedConsentSave({
    consents,
    setConsents,
    trackConsent: accountEvents.TOGGLED_COMMUNICATION_CONSENT,
    save: (change) =>
      saveConsent(userId, change, () => {
        setConsents([]);
        showError();
      }),
  });
  const change = (code: string, state: boolean) => {
    changes.current += 1;
    setIsRefreshing(false);
    handleToggleChange(code, state);
  };
  const refresh = () => {
    setIsRefreshing(true);
    saveNow();
    load();
  };
  return { consents, message, isLoading, isRefreshing, refresh, change };
}
