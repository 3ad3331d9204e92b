import { useEffect, useState } from 'react';
import { useSWRConfig } from 'swr';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useLoadFlexTickets } from '../../travel/flex-tickets/activeFlexTickets';
import { useReloadRollingDiscountStatus } from '../../travel/period-discounts/rollingDiscountState';
import { useReloadStepfarePeriods } from '../../travel/period-discounts/useStepfarePeriods';
import {
  useActiveTripsRemoteState,
  useForceReloadActiveTripsRemotely,
} from '../../travel/trips/trips-state/activeTrips';
import { useReloadRenewableTrips } from '../../travel/trips/trips-state/renewableTrips';
import { useReloadPushMessages } from '../notifications/inbox/useUnseenPushMessages';
import { useMyPlacesHomeScreen } from './my-places/myPlacesHomeScreen';

/**
 * Reloads everything on the home screen. The spinner shows only if the traveller asked for it, not for automatic
 * reloads.
 */
export function useHomeScreenRefresh() {
  const isLoading = useActiveTripsRemoteState() === 'loading';
  const reloadTrips = useForceReloadActiveTripsRemotely();
  const reloadRenewableTrips = useReloadRenewableTrips();
  const reloadFlexTickets = useLoadFlexTickets(true);
  const reloadPushMessages = useReloadPushMessages();
  const { reloadMyPlaces } = useMyPlacesHomeScreen();
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const reloadRollingDiscounts = useReloadRollingDiscountStatus();
  const { mutate } = useSWRConfig();
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    if (!isLoading) setIsAsked(false);
  }, [isLoading]);
  const refresh = () => {
    setIsAsked(true);
    reloadTrips();
    reloadRenewableTrips();
    reloadFlexTickets();
    mutate(GlobalSWRKeys.Favorites);
    void reloadPushMessages();
    reloadMyPlaces();
    void reloadStepfarePeriods();
    reloadRollingDiscounts();
    mutate((key) => Array.isArray(key) && key[0] === GlobalSWRKeys.FavoritesTravelSearch);
    retryFailedReads();
  };
  return { isRefreshingTrips: isAsked && isLoading, refresh };
}
