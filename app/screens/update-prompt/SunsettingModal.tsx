import moment from 'moment-timezone';
import { useCallback, useEffect, useState } from 'react';
import { lazyPart } from '../../components/lazyPart';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { APP_STORE_URLS } from '../../core/device/appStoreUrls';
import { useAppBecameActiveEffect } from '../../core/lifecycle/appState';
import { useStartTurn } from '../../core/lifecycle/startTurns';
import { useTurnBetweenTasks } from '../../core/lifecycle/useTurnBetweenTasks';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { links } from '../../platform/links';
import { fetchAppVersionStatus } from './fetchAppVersionStatus';
import { getStoredSunsettingImpression, storeNewSunsettingImpression } from './seenSunsetting';
import { updatePromptRules } from './updatePromptRules';
import { VersionStatusResults } from './VersionStatusResults';

const SunsettingPrompt = lazyPart(async () => (await import('./SunsettingPrompt')).SunsettingPrompt);

const analyticsEvents = createAnalyticsEvents('SUNSETTING_SHOWN', 'SUNSETTING_DISMISSED', 'SUNSETTING_UPDATE_CLICKED');

const { NO_UPDATE_AVAILABLE, UPDATE_AVAILABLE, UPDATE_REQUIRED } = VersionStatusResults;

interface Prompt {
  status: VersionStatusResults;
  /** Only an optional update can be dismissed. */
  isDismissed: boolean;
}

async function wasOfferedLately(): Promise<boolean> {
  const last = await getStoredSunsettingImpression();
  return (
    last?.versionStatus === UPDATE_AVAILABLE &&
    moment().diff(moment(last.date), 'days') < updatePromptRules.daysBetweenOffers
  );
}

/** Offers an optional update, or requires one if the backend no longer supports this version. */
export function SunsettingModal() {
  const [{ status, isDismissed }, setPrompt] = useState<Prompt>({ status: NO_UPDATE_AVAILABLE, isDismissed: false });
  useAppBecameActiveEffect(
    useCallback(() => {
      fetchAppVersionStatus().then(async ({ versionStatus }) => {
        const isWanted =
          versionStatus === UPDATE_REQUIRED || (versionStatus === UPDATE_AVAILABLE && !(await wasOfferedLately()));
        // An unchanged status keeps its dismissal.
        if (isWanted)
          setPrompt((prompt) =>
            prompt.status === versionStatus ? prompt : { status: versionStatus, isDismissed: false },
          );
      });
    }, []),
  );
  // A required update can't wait for its turn, and blocks all other prompts.
  const isRequired = status === UPDATE_REQUIRED;
  useStartTurn('requiredUpdate', isRequired ? 'wanted' : 'none');
  const isOffered = useTurnBetweenTasks('offeredUpdate', status === UPDATE_AVAILABLE && !isDismissed);
  const isVisible = isRequired || isOffered;
  useEffect(() => {
    if (!isVisible) return;
    analyticsEvents.SUNSETTING_SHOWN();
    storeNewSunsettingImpression(status);
  }, [isVisible, status]);

  const openStore = () => {
    analyticsEvents.SUNSETTING_UPDATE_CLICKED();
    links.open(APP_STORE_URLS.tavo).catch(doNothingAndReturnUndefined);
  };
  const dismiss = () => {
    if (status !== UPDATE_AVAILABLE) return;
    analyticsEvents.SUNSETTING_DISMISSED();
    setPrompt({ status, isDismissed: true });
  };
  if (status === NO_UPDATE_AVAILABLE) return null;
  return (
    <SunsettingPrompt
      isRequired={isRequired}
      isVisible={isVisible}
      onCancelPressed={dismiss}
      handleOpenStoreButtonPressed={openStore}
    />
  );
}
