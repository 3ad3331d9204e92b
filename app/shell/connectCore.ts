import { inspectionButton } from '../components/messages/BottomSnackbar';
import { followStoredConsents } from '../core/consents/consentSettings';
import { connectFeatures } from '../core/featureCalls';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';
import { unknownThemeName } from '../design-system/styleProps';
import { RETRIES_ON_A_TRAIN } from '../platform/withRetries';
import { useHasInspectionButton } from '../screens/inspection';
import { logOutOfMarketing, setMoengageLanguage, trackScreenViewToMoengange } from '../screens/marketing';
import { updatePushToken } from '../screens/notifications';
import { getUserProfile, showSignInFailure } from '../screens/user-account';

/** Milliseconds for all tries together. Otherwise a slow network could delay a sign-in for minutes. */
const TIME_FOR_PROFILE = 30_000;

/** Gives the core the feature functions that it calls. Their code only loads at the first call. */
export function connectCore(): void {
  followStoredConsents();
  connectFeatures({
    // Retried, because a sign-in fails without the profile.
    getUserProfile: (userId) => getUserProfile(userId, false, TIME_FOR_PROFILE, RETRIES_ON_A_TRAIN),
    updatePushToken: (userId) => updatePushToken(userId),
    showSignInFailure: (error, isLogin) => showSignInFailure(error, isLogin),
    setMoengageLanguage: (language) => setMoengageLanguage(language),
    trackScreenViewToMoengange: (screenName) => trackScreenViewToMoengange(screenName),
    logOutOfMarketing: () => logOutOfMarketing(),
  });

  inspectionButton.useIsShown = () => useHasInspectionButton();

  const reported = new Set<string>();
  unknownThemeName.report = (table, name) => {
    if (reported.has(`${table} ${name}`)) return;
    reported.add(`${table} ${name}`);
    remoteLogger.warn(LogSource.APP_GENERAL, 'Unknown theme name', { table, name });
  };
}
