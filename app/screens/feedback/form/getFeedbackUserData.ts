import { getAppVersionSemver } from '../../../core/device/appVersion';
import { isAndroid } from '../../../core/device/device';
import { getSharedHeaders } from '../../../core/device/hostBridge';
import type { UserProfile } from '../../../core/session/UserProfile';
import { operatingSystem } from '../../../platform/operatingSystem';

export interface FeedbackUserData {
  userId?: string;
  appVersion: string;
  platform: 'Android' | 'iOS';
  platformVersion: string;
  terminalInstallationId: string | undefined;
}

export async function getFeedbackUserData(userProfile?: UserProfile): Promise<FeedbackUserData> {
  const [appVersion, headers] = await Promise.all([getAppVersionSemver(), getSharedHeaders()]);
  return {
    ...(userProfile && { userId: userProfile.userId }),
    appVersion,
    platform: isAndroid() ? 'Android' : 'iOS',
    platformVersion: String(operatingSystem.version),
    terminalInstallationId: headers.terminalinstallationid ?? undefined,
  };
}
