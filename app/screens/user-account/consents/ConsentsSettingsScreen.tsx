import { useEffect, useEffectEvent, useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserId } from '../../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { ArrowDownFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { accountEvents } from '../accountEvents';
import { type Consent, getConsentsForUser } from '../api/consentsApi';
import { ConsentList } from './ConsentList';
import { consentTexts } from './consentTexts';
import { saveConsent } from './saveConsent';
import { useDelayedConsentSave } from './useDelayedConsentSave';

export function ConsentsSettingsScreen() {
  const ownUserId = useUserId() ?? '';
  // The profile may not have loaded when this screen was opened.
  const { userId } = useRouteParams<{ userId: string }>();
  const { consents, hasFailed, isLoading, isRefreshing, refresh, retry, change } = useConsentsOf(userId || ownUserId);
  return (
    <Page padding={3} refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}>
      {isLoading ? <ContentLoader flex={1} justifyContent="center" /> : null}
      {hasFailed ? (
        <>
          <LoadFailure message={consentTexts('error_fetching_or_updating_consents')} onRetry={retry} />
          <RefreshHint />
        </>
      ) : null}
      <ConsentList consents={consents} onToggleChange={change} />
    </Page>
  );
}

const RefreshHint = () => (
  <Box flexDirection="row" alignItems="center" justifyContent="center" gap={1} paddingVertical={3}>
    <ArrowDownFill18Icon />
    <Text variant="sm" flexShrink={1}>
      {consentTexts('pull_to_refresh')}
    </Text>
  </Box>
);

function useConsentsOf(userId: string) {
  const [consents, setConsents] = useState<Consent[]>([]);
  const [failure, setFailure] = useState<object>();
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const latestRequest = useLatestRequest();
  const load = async (isQuiet = false) => {
    const isNewest = latestRequest.begin();
    await saves.current; // before that, the backend returns the old value
    const loaded = await getConsentsForUser(userId).catch(doNothingAndReturnUndefined);
    if (!isNewest()) return;
    if (loaded) setConsents(loaded);
    setFailure((shown) => (loaded || (isQuiet && !shown) ? undefined : {}));
    setIsLoading(false);
    setIsRefreshing(false);
  };
  /** Ignores the running request. Its result is out of date or would hide a failure. */
  const endLoad = () => {
    latestRequest.end();
    setIsLoading(false);
    setIsRefreshing(false);
  };
  const loadNow = useEffectEvent(load);
  useEffect(() => void loadNow(), [userId]);

  const { handleToggleChange, saveNow, saves } = useDelayedConsentSave({
    consents,
    setConsents,
    trackConsent: accountEvents.TOGGLED_COMMUNICATION_CONSENT,
    save: (change) =>
      saveConsent(userId, change, () => {
        endLoad();
        setConsents([]);
        setFailure({});
      }),
  });
  const change = (code: string, state: boolean) => {
    endLoad();
    handleToggleChange(code, state);
  };
  const reload = (isQuiet?: boolean) => {
    saveNow(); // otherwise an old response could undo the change
    load(isQuiet);
  };
  const refresh = () => {
    setIsRefreshing(true);
    reload();
  };
  const retry = () => {
    setFailure(undefined);
    setIsLoading(true);
    reload();
  };
  useKeepFresh(() => !isLoading && !isRefreshing && reload(true), undefined, failure);
  return { consents, hasFailed: failure !== undefined, isLoading, isRefreshing, refresh, retry, change };
}
