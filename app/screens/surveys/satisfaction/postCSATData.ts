import { getAppVersionSemver } from '../../../core/device/appVersion';
import { isAndroid } from '../../../core/device/device';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import type { UserProfile } from '../../../core/session/UserProfile';
import { operatingSystem } from '../../../platform/operatingSystem';
import { postFeedback } from '../../feedback/form/feedbackApi';

interface CSATAnswer {
  setIsLoading: (isLoading: boolean) => void;
  starRating: number;
  loginState: { isLoggedIn: boolean; userProfile?: UserProfile | undefined };
  questionText: string;
}

/** Returns whether the rating was sent. The caller has to reset its loading state. */
export async function postCSATData({
  setIsLoading,
  starRating,
  loginState: { userProfile },
  questionText,
}: CSATAnswer): Promise<boolean> {
  setIsLoading(true);
  try {
    await postFeedback({
      originId: 'csat-survey',
      questionText,
      starRating,
      userId: userProfile?.userId,
      appVersion: await getAppVersionSemver(),
      platform: isAndroid() ? 'Android' : 'iOS',
      platformVersion: String(operatingSystem.version),
    });
    return true;
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'CSAT-survey - Innsending av data feilet', error);
    return false;
  }
}
