import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { useScreenReaderEventListener } from '../components/screenReaderState';
import { followLateSignIns } from '../core/auth/identityFlows';
import { useAppState } from '../core/lifecycle/appState';
import { useNetInfoListener } from '../core/lifecycle/networkState';
import { followLogin } from '../core/session/loginState';
import { setPendingUserLookup } from '../core/session/waitForUserId';
import { useLoadFeatureTogglesRemote } from '../core/toggles/featureToggles';
import { useFirebaseRemoteConfig } from '../core/toggles/remoteConfiguration';
import { botProtection } from '../platform/botProtection';
import { buildSettings } from '../platform/buildSettings';
import { useDeleteDownloadsOfOthers } from '../screens/canopy';
import { intitializeMoengage, useMoengage, useTrackCurrentOperator } from '../screens/marketing';
import { followTappedPushes, useAppSetupPush } from '../screens/notifications';
import { followKeptOrders } from '../screens/payment';
import { useNoticeOutdatedLogin } from '../screens/user-account';
import { followAwaitedTickets } from '../travel/trips/after-purchase/followAwaitedTickets';
import { useReloadPeriods } from '../travel/trips/after-purchase/reloadAfterPurchase';
import { followActiveTrips } from '../travel/trips/trips-state/activeTrips';
import { hasFirstScreenAtom } from './hasFirstScreenAtom';
import { loadAppUserState } from './loadAppUserState';
import { useAppBecameActive } from './useAppBecameActive';
import { useForgetTraveller } from './useForgetTraveller';
import { usePreloadNextScreen } from './usePreloadNextScreen';
import { usePreloadTicketScreens } from './usePreloadTicketScreens';

/** Renders nothing. Starts the app-wide work, in this order, and keeps it running. */
export function AppLoader() {
  useEffect(intitializeMoengage, []);
  useEffect(followLogin, []);
  useEffect(() => {
    setPendingUserLookup(loadAppUserState());
    botProtection.setSdkKey(buildSettings.DATADOME_KEY);
  }, []);
  useForgetTraveller();
  useEffect(followActiveTrips, []);
  useEffect(followTappedPushes, []);
  useEffect(followLateSignIns, []);
  const isAway = useAppState() === 'background';
  const hasFirstScreen = useAtomValue(hasFirstScreenAtom);
  // Android can destroy and rebuild the screens while the script keeps running with its data.
  const hasLeft = useRef(hasFirstScreen);
  hasLeft.current ||= isAway;
  return hasFirstScreen ? <WorkBehindScreen hasLeft={hasLeft.current} /> : null;
}

/** Work that the first screen doesn't wait for. The traveller may have left the app and returned meanwhile. */
function WorkBehindScreen({ hasLeft }: { hasLeft: boolean }) {
  useNoticeOutdatedLogin();
  useDeleteDownloadsOfOthers();
  useAppSetupPush();
  useAppBecameActive(hasLeft);
  useLoadFeatureTogglesRemote();
  useFirebaseRemoteConfig();
  useScreenReaderEventListener();
  useMoengage();
  useNetInfoListener();
  useEffect(followKeptOrders, []);
  useEffect(followAwaitedTickets, []);
  useReloadPeriods();
  useTrackCurrentOperator();
  usePreloadTicketScreens();
  usePreloadNextScreen();
  return null;
}
