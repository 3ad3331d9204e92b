import { StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Page } from '../../../components/layout/Page';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { isSeasonOrZoneTrip } from '../../../travel/trips/itemKinds';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { loadingTicketTexts } from './loadingTicketTexts';
import { useHasReloadedTrips } from './useHasReloadedTrips';

const events = createAnalyticsEvents('LOADING_TICKET_SCREEN');

/**
 * Opened by a link to a season or zone ticket. Continues to the ticket, or to the home screen if the traveller doesn't
 * have it.
 */
export function LoadingTicketScreen() {
  const navigation = useNavigation();
  const { orderId } = useRouteParams<{ orderId: string }>();
  const activeTrips = useActiveTrips();
  const hasReloadedTrips = useHasReloadedTrips();
  const hasLeft = useRef(false);

  // Reported again each time the trips change.
  useEffect(() => events.LOADING_TICKET_SCREEN(), [activeTrips]);

  useEffect(() => {
    if (hasLeft.current) return;
    const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
    const trip = trips.find((one) => isSeasonOrZoneTrip(one) && one.orderId === orderId);
    if (!trip && !hasReloadedTrips) return;
    hasLeft.current = true;
    if (trip) navigation.dispatch(StackActions.replace(TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, { trip }));
    else openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  }, [activeTrips, hasReloadedTrips, orderId, navigation]);

  return (
    <Page isTopmost justifyContent="center">
      <SpokenTitle>{loadingTicketTexts('loading_ticket')}</SpokenTitle>
      <ContentLoader>{loadingTicketTexts('loading_ticket')}</ContentLoader>
    </Page>
  );
}
