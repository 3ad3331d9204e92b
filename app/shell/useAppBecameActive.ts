import { useCallback, useRef } from 'react';
import { useLoadTickerMessages } from '../components/messages/tickerMessages';
import { reloadWidgets } from '../core/device/hostBridge';
import { useAppBecameActiveEffect } from '../core/lifecycle/appState';
import { useLatestValue } from '../core/lifecycle/useLatestValue';
import { useUpdatePermissionsState } from '../core/storage/permissionState';
import { useTrackPermissions } from '../screens/marketing';
import { useRefetchMoengagePushMessages, useUnseenPushMessages } from '../screens/notifications';
import { usePaymentMethodsRefetch } from '../screens/payment';
import { useReloadGeoLocation } from '../screens/zone-tickets';
import { useLoadFlexTickets } from '../travel/flex-tickets/activeFlexTickets';
import { useLoadPersonnelTicketRights } from '../travel/passengers/personnel-rights/personnelTicketRightsFetched';
import { noticeLocationPermission } from '../travel/places/position/locationPermission';
import { useReloadActiveTripsRemotely } from '../travel/trips/trips-state/activeTrips';
import { useReloadCancelledTrips } from '../travel/trips/trips-state/cancelledTrips';
import { refreshCompletedTrips } from '../travel/trips/trips-state/completedTrips';
import { useReloadRenewableTrips } from '../travel/trips/trips-state/renewableTrips';

/** Reloads data that may be outdated when the traveller returns to the app. */
export function useAppBecameActive(hasLeft: boolean): void {
  const { reloadPushMessages } = useUnseenPushMessages();
  const reloads = [
    useLoadPersonnelTicketRights(),
    useLoadTickerMessages(),
    useReloadActiveTripsRemotely(),
    useReloadRenewableTrips(),
    refreshCompletedTrips,
    useReloadCancelledTrips(),
    useLoadFlexTickets(),
    usePaymentMethodsRefetch(),
    useReloadGeoLocation(),
    reloadPushMessages,
    useRefetchMoengagePushMessages(),
  ];
  const checks = [useTrackPermissions(), useUpdatePermissionsState(), noticeLocationPermission, reloadWidgets];
  const latest = useLatestValue({ reloads, checks });
  // After a start everything is new, since it loads when it is first shown.
  const isNew = useRef(!hasLeft);
  useAppBecameActiveEffect(
    useCallback(() => {
      const { reloads, checks } = latest.current;
      if (!isNew.current) reloads.forEach(start);
      isNew.current = false;
      checks.forEach(start);
    }, [latest]),
  );
}

/** A failing reload must not stop the others. */
async function start(reload: () => unknown): Promise<void> {
  try {
    await reload();
  } catch {
    // The function's owner handles its failures.
  }
}
