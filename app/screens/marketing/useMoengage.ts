import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { getJSBundleVersion } from '../../core/device/appVersion';
import { isIos } from '../../core/device/device';
import { hasValue } from '../../core/remoteData/LocalLoadable';
import { useUserProfile } from '../../core/session/loginState';
import { locationPermissionStatusAtom, pushPermissionStatusAtom } from '../../core/storage/permissionState';
import { useAppRegionContext } from '../../core/texts/appRegionState';
import { getLanguage } from '../../core/texts/currentLanguage';
import { buildSettings } from '../../platform/buildSettings';
import { marketing } from '../../platform/marketing';
import { setCustomerSegmentUserAttributes, useCustomerSegmentData } from './customerSegment';
import { setMoengageLanguage } from './marketingCalls';
import { setMoengageInstallStatus } from './setMoengageInstallStatus';

const { MOENGAGE_APP_ID } = buildSettings;

/** Call this before anything else in the marketing service, which ignores earlier calls. */
export function intitializeMoengage(): void {
  marketing.initialize(MOENGAGE_APP_ID);
  marketing.initializeInbox(MOENGAGE_APP_ID);
  marketing.enableAdIdTracking();
  setMoengageInstallStatus();
}

/** Keeps the marketing service up to date while the app runs. */
export function useMoengage(): void {
  const [userProfile] = useUserProfile();
  const userId = userProfile?.userId;
  const { appRegion } = useAppRegionContext();
  const segment = useCustomerSegmentData();
  const segmentData = hasValue(segment) ? segment.contents : null;
  const isLocationGranted = useAtomValue(locationPermissionStatusAtom) === 'granted';
  const isPushGranted = useAtomValue(pushPermissionStatusAtom) === 'granted';

  useEffect(() => {
    if (isLocationGranted) marketing.startGeofenceMonitoring(MOENGAGE_APP_ID);
  }, [isLocationGranted]);
  useEffect(() => {
    if (isPushGranted && isIos()) marketing.registerForPush();
  }, [isPushGranted]);
  useEffect(() => {
    if (!userId) return;
    marketing.setUniqueId(userId);
    setMoengageLanguage(getLanguage());
    marketing.setUserAttribute('App Version', getJSBundleVersion());
  }, [userId]);
  useEffect(() => {
    if (userId) marketing.setUserAttribute('App Region', appRegion);
  }, [userId, appRegion]);
  useEffect(() => {
    if (segmentData) setCustomerSegmentUserAttributes(segmentData);
  }, [segmentData]);
}
