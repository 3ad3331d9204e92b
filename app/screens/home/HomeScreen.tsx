import { useAtom } from 'jotai';
import { type ComponentProps, useEffect, useMemo } from 'react';
import { Column } from '../../components/layout/Column';
import { TickerMessageForDestination } from '../../components/messages/TickerMessageForDestination';
import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { useRerenderEvery } from '../../core/lifecycle/useRerenderEvery';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { useHasLoginEnded } from '../../core/session/endedLogin';
import { useLoginState } from '../../core/session/loginState';
import { isSweden, useAppRegionContext } from '../../core/texts/appRegionState';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { createTicketslist, sortActiveList } from '../../travel/trips/activeListOrder';
import { TicketsNotLoaded } from '../../travel/trips/card-parts/TicketsNotLoaded';
import { ticketTexts } from '../../travel/trips/ticketTexts';
import { useActiveTrips, useForceReloadActiveTripsRemotely } from '../../travel/trips/trips-state/activeTrips';
import { CanopyContainer } from '../canopy/home/CanopyContainer';
import { PlayBar } from '../canopy/media/PlayBar';
import { FlexTicketsContainer } from '../flex-tickets/home/FlexTicketsContainer';
import { homeScreenScrollIsOnTopAtom } from '../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../inspection/entry/TicketInspection';
import { StepfareCardContainer } from '../period-discounts/cards/StepfareCards';
import {
  ReisHomeScreenContainer,
  SkyssDiscountHomeScreenContainer,
} from '../period-discounts/rolling/RollingDiscountCard';
import { SeatReservationHomeCard } from '../seat-reservation/home/SeatReservationHomeCard';
import { AppSurvey, CSATSurvey } from '../surveys';
import { type PickupCodeParam, ReceiveTicketDrawer } from '../tickets/receive/ReceiveTicketDrawer';
import { TripDetailsScrollView } from '../trip/details/TripDetailsScrollView';
import { SignInAgain } from '../user-account/login/SignInAgain';
import { BookmarkedItinerary } from './bookmark/BookmarkedItinerary';
import { HomeScreenFavoritesContainer } from './favourites/HomeScreenFavorites';
import { getFirstSeatReservationSeasonTrip } from './getFirstSeatReservationSeasonTrip';
import { HomeHeader } from './header/HomeHeader';
import { useShowLoyaltyContent } from './loyaltyContent';
import { HomeScreenMyPlaces } from './my-places/HomeScreenMyPlaces';
import { useMyPlacesHomeScreen } from './my-places/myPlacesHomeScreen';
import { EmptyState, EmptyStateSweden } from './notices/EmptyState';
import { NotLoggedInContent } from './notices/NotLoggedInContent';
import { ProvideLocationAccessHomeScreenComponent } from './notices/ProvideLocationAccessHomeScreenComponent';
import { TrainRouteChangeInfo } from './notices/TrainRouteChangeInfo';
import { BergensbanenOnBoard } from './on-board-menu/BergensbanenOnBoard';
import { getActiveBergensbanenTrip } from './platform-popup/getActiveBergensbanenTrip';
import { PlatformMarkingPopup } from './platform-popup/lazyPlatformMarkingPopup';
import { homeScreenSettingsModalVisibleAtom } from './settings/homeScreenSettingsModalVisibleAtom';
import { SettingsButton } from './settings/SettingsButton';
import { SettingsModal } from './settings/SettingsModal';
import { HomeScreenShortcuts } from './shortcuts/HomeScreenShortcuts';
import { cardFrame, HomeScreenTicketsContainer } from './ticket-carousel/HomeScreenTicketsContainer';
import { TicketsLoading } from './ticket-carousel/TicketPlaceholder';
import { useFavoriteDepartureNavigation } from './useFavoriteDepartureNavigation';
import { useFreshDepartures } from './useFreshDepartures';
import { useHomeScreenRefresh } from './useHomeScreenRefresh';
import { useShownDiscounts } from './useShownDiscounts';

/** The home screen. A link to a sent ticket opens it with the ticket's pickup code. */
export function HomeScreen() {
  const { pickupcode } = useRouteParams<{ pickupcode: PickupCodeParam }>();
  const favoriteNavigation = useFavoriteDepartureNavigation();
  return (
    <>
      <HomeScreenContainer {...favoriteNavigation} />
      {pickupcode ? <ReceiveTicketDrawer pickupcode={pickupcode} /> : null}
    </>
  );
}

type FavoriteNavigation = ComponentProps<typeof HomeScreenFavoritesContainer>;

/** The header, the traveller's tickets, the sections chosen in the settings, and the button for inspections. */
export function HomeScreenContainer(favoriteNavigation: FavoriteNavigation) {
  const [{ isLoggedIn }] = useLoginState();
  const hasLoginEnded = useHasLoginEnded();
  const activeTripsLoadable = useActiveTrips();
  const { colors } = useTheme();
  const { isRefreshingTrips, refresh } = useHomeScreenRefresh();
  const [scrollIsOnTop, setScrollIsOnTop] = useAtom(homeScreenScrollIsOnTopAtom);
  const [isSettingsOpen, setIsSettingsOpen] = useAtom(homeScreenSettingsModalVisibleAtom);
  useEffect(() => {
    if (isLoggedIn) setScrollIsOnTop(true);
  }, [isLoggedIn, setScrollIsOnTop]);
  return (
    <>
      <Box flex={1} backgroundColor="lightGrey">
        <HomeHeader />
        <TripDetailsScrollView
          // Scrolls to the top after a sign-in, because that is where the tickets appear.
          key={isLoggedIn ? 'signed in' : 'signed out'}
          isRefreshing={isRefreshingTrips}
          onRefresh={isLoggedIn ? refresh : undefined}
          scrollIsOnTop={scrollIsOnTop}
          onScrollIsOnTop={setScrollIsOnTop}
          backgroundColor={colors.lightGrey}
          topColor={colors.seaMist}
        >
          {isLoggedIn ? (
            <LoggedInContent onAdjust={() => setIsSettingsOpen(true)} {...favoriteNavigation} />
          ) : (
            <>
              {hasLoginEnded ? (
                <Column paddingHorizontal={3} paddingTop={3}>
                  <SignInAgain reason={ticketTexts('signed_out')} />
                </Column>
              ) : null}
              <NotLoggedInContent />
            </>
          )}
        </TripDetailsScrollView>
        <SettingsModal isVisible={isSettingsOpen} onClose={() => setIsSettingsOpen(false)} />
        <TicketInspection
          activeTripsLoadable={activeTripsLoadable}
          fromLocation="home-screen"
          scrollIsOnTopAtom={homeScreenScrollIsOnTopAtom}
        />
      </Box>
      <PlayBar isPlayBarOnHomeScreen />
    </>
  );
}

function LoggedInContent({ onAdjust, ...favoriteNavigation }: FavoriteNavigation & { onAdjust: () => void }) {
  const activeTrips = useActiveTrips();
  const reloadTrips = useForceReloadActiveTripsRemotely();
  const navigation = useNavigation();
  const { settingsState, changeSettings } = useHomeScreenSettingsContext();
  const showLoyaltyContent = useShowLoyaltyContent();
  const { shown: shownDiscounts } = useShownDiscounts();
  const { showMyPlaces } = useMyPlacesHomeScreen();
  const isInSweden = isSweden(useAppRegionContext().appRegion);
  const minutes = useRerenderEvery(60_000);
  // `minutes` makes ended tickets disappear in time, even without a network.
  const items = useMemo(
    () => (activeTrips.state === 'hasValue' ? createTicketslist(activeTrips.contents).sort(sortActiveList) : []),
    [activeTrips, minutes],
  );
  useFreshDepartures(items);
  const seatTrip = getFirstSeatReservationSeasonTrip(items);
  return (
    <Box flexGrow={1}>
      <HomeScreenTicketsContainer activeTicketsAndTrips={items} />
      {activeTrips.tripsState === 'loading' ? <TicketsLoading style={cardFrame} isFirst={items.length === 0} /> : null}
      <Column flexGrow={1} padding={3} gap={3}>
        <FlexTicketsContainer />
        {activeTrips.tripsState === 'hasError' ? <TicketsNotLoaded shown={items} onRetry={reloadTrips} /> : null}
        <TickerMessageForDestination destination="tickets" showHomeScreenTitle marginHorizontal={0} />
        <ProvideLocationAccessHomeScreenComponent />
        <TrainRouteChangeInfo />
        <BergensbanenOnBoard activeTicketsAndTrips={items} />
        {seatTrip ? <SeatReservationHomeCard key={seatTrip.orderId} trip={seatTrip} navigation={navigation} /> : null}
        {settingsState.isLadderfareVisible ? <StepfareCardContainer fromHomeScreen /> : null}
        {settingsState.isReisVisible ? <ReisHomeScreenContainer /> : null}
        {settingsState.isSkyssDiscountVisible ? <SkyssDiscountHomeScreenContainer /> : null}
        <BookmarkedItinerary />
        <HomeScreenFavoritesContainer {...favoriteNavigation} />
        {showMyPlaces ? <HomeScreenMyPlaces /> : null}
        <HomeScreenShortcuts onChangeButtonPress={onAdjust} />
        {showLoyaltyContent ? (
          <CanopyContainer
            navigation={navigation}
            onDecline={() => changeSettings({ ...settingsState, isLoyaltyProgramContentVisible: false })}
          />
        ) : null}
        <AppSurvey />
        <CSATSurvey />
        {isInSweden ? (
          <EmptyStateSweden />
        ) : (
          <EmptyState {...shownDiscounts} seatReservationTicketIsVisible={seatTrip !== undefined} />
        )}
        <SettingsButton onPress={onAdjust} />
      </Column>
      {getActiveBergensbanenTrip(items) && <PlatformMarkingPopup ticketsAndTrips={items} />}
    </Box>
  );
}
