import { useAtom, useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { TickerMessageForDestination } from '../../components/TickerMessageForDestination';
import { useLoginState } from '../../core/session/loginState';
import { isSweden, useAppRegionContext } from '../../core/texts/appRegionState';
import { Box } from '../../design-system/Box';
import { homeScreenScrollIsOnTopAtom } from '../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../inspection/entry/TicketInspection';
import { HomeScreenMyPlaces } from '../places/my-places/home-section/HomeScreenMyPlaces';
import { useMyPlacesHomeScreen } from '../places/my-places/home-section/myPlacesHomeScreen';
import { useReloadActiveTripsWhilePlaceholderExists } from '../tickets/after-purchase/useTripPlaceholder';
import { createTicketslist, sortActiveList } from '../tickets/model/activeListOrder';
import {
  useActiveTrips,
  useActiveTripsRemoteState,
  useForceReloadActiveTripsRemotely,
} from '../tickets/trips-state/activeTrips';
import { Header } from './header/Header';
import { EmptyState, EmptyStateSweden } from './notices/EmptyState';
import { NotLoggedInContent } from './notices/NotLoggedInContent';
import { ProvideLocationAccessHomeScreenComponent } from './notices/ProvideLocationAccessHomeScreenComponent';
import { TrainRouteChangeInfo } from './notices/TrainRouteChangeInfo';
import { homeScreenSettingsModalVisibleAtom } from './settings/homeScreenSettingsModalVisibleAtom';
import { SettingsButton } from './settings/SettingsButton';
import { SettingsModal } from './settings/SettingsModal';
import { HomeScreenTicketsContainer } from './ticket-carousel/HomeScreenTicketsContainer';

/** The header, the traveller's tickets and the sections that the traveller wants; above them the way to the inspector. */
export function HomeScreenContainer() {
  useReloadActiveTripsWhilePlaceholderExists();
  const [{ isLoggedIn }] = useLoginState();
  const activeTripsLoadable = useActiveTrips();
  const isRefreshing = useActiveTripsRemoteState() === 'loading';
  const reloadTrips = useForceReloadActiveTripsRemotely();
  const { reloadMyPlaces } = useMyPlacesHomeScreen();
  const setIsOnTop = useSetAtom(homeScreenScrollIsOnTopAtom);
  const [isSettingsOpen, setIsSettingsOpen] = useAtom(homeScreenSettingsModalVisibleAtom);
  const refresh = () => {
    reloadTrips();
    reloadMyPlaces();
  };
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <Header />
      <ScrollView
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsOnTop(nativeEvent.contentOffset.y <= 0)}
        refreshControl={isLoggedIn ? <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> : undefined}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {isLoggedIn ? <LoggedInContent onAdjust={() => setIsSettingsOpen(true)} /> : <NotLoggedInContent />}
      </ScrollView>
      <SettingsModal isVisible={isSettingsOpen} onClose={() => setIsSettingsOpen(false)} />
      <TicketInspection
        activeTripsLoadable={activeTripsLoadable}
        fromLocation="home-screen"
        scrollIsOnTopAtom={homeScreenScrollIsOnTopAtom}
      />
    </Box>
  );
}

function LoggedInContent({ onAdjust }: { onAdjust: () => void }) {
  const activeTrips = useActiveTrips();
  const { showMyPlaces } = useMyPlacesHomeScreen();
  const isInSweden = isSweden(useAppRegionContext().appRegion);
  const items = useMemo(
    () => (activeTrips.state === 'hasValue' ? createTicketslist(activeTrips.contents).sort(sortActiveList) : []),
    [activeTrips],
  );
  return (
    <Box flexGrow={1} style={{ paddingBottom: 72 }}>
      <HomeScreenTicketsContainer activeTicketsAndTrips={items} />
      <Box flexGrow={1} padding={3} gap={3}>
        <TickerMessageForDestination destination="tickets" showHomeScreenTitle marginHorizontal={0} />
        <ProvideLocationAccessHomeScreenComponent />
        <TrainRouteChangeInfo />
        {showMyPlaces ? <HomeScreenMyPlaces /> : null}
        {isInSweden ? <EmptyStateSweden /> : <EmptyState />}
        <SettingsButton onPress={onAdjust} />
      </Box>
    </Box>
  );
}
