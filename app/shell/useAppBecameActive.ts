import { useCallback, useRef } from 'react';
import { useLoadTickerMessages } from '../components/messages/tickerMessages';
import { reloadWidgets } from '../core/device/hostBridge';
import { useAppBecameActiveEffect } from '../core/lifecycle/appState';
import { useUpdatePermissionsState } from '../core/storage/permissionState';
import { useTrackPermissions } from '../screens/marketing';
import { useRefetchMoengagePushMessages, useUnseenPushMessages } from '../screens/notifications';
import { usePaymentMethodsRefetch } from '../screens/payment';
import { useReloadGeoLocation } from '../screens/zone-tickets';
import { useLoadPersonnelTicketRights } from '../travel/passengers/personnel-rights/personnelTicketRightsFetched';
import { useReloadActiveTripsRemotely } from '../travel/trips/trips-state/activeTrips';
import { useReloadCancelledTrips } from '../travel/trips/trips-state/cancelledTrips';
import { useReloadCompletedTrips } from '../travel/trips/trips-state/completedTrips';
import { useReloadRenewableTrips } from '../travel/trips/trips-state/renewableTrips';

/** Reloads what may have gone stale each time the traveller comes back to the app. */
export function useAppBecameActive(): void {
  const { reloadPushMessages } = useUnseenPushMessages();
  const reloads = [
    useLoadPersonnelTicketRights(),
    useLoadTickerMessages(),
    useReloadActiveTripsRemotely(),
    useReloadRenewableTrips(),
    useReloadCompletedTrips(),
    useReloadCancelledTrips(),
    usePaymentMethodsRefetch(),
    useReloadGeoLocation(),
    reloadPushMessages,
    useTrackPermissions(),
    useRefetchMoengagePushMessages(),
    useUpdatePermissionsState(),
    reloadWidgets,
  ];
  const latest = useRef(reloads);
  latest.current = reloads;
  useAppBecameActiveEffect(useCallback(() => latest.current.forEach(start), []));
}

/** One failing reload must not stop those after it. */
async function start(reload: () => unknown): Promise<void> {
  try {
    await reload();
  } catch {
    // Each owner handles its own failures.
  }
}
