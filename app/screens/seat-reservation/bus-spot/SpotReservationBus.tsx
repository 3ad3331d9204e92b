import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import type { CalendarDay } from '../../../core/formatting/days';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { getFirstTicketId } from '../../../travel/seat-reservations/reservationTickets';
import type { Trip } from '../../../travel/trips/trip';
import { busSpotTexts as text } from './busSpotTexts';
import { SpotReservationBusDeparturesContainer } from './departures/SpotReservationBusDeparturesContainer';
import {
  getRecentJourneyWithPeriodTicketBusAsyncStorage,
  type RecentJourneyWithPeriodTicketBus,
} from './recentJourneyWithPeriodTicketBus';
import { SpotReservationBusDeparturesHeader } from './SpotReservationBusDeparturesHeader';
import type { SpotReservationStation } from './SpotReservationStation';
import { fetchSpotReservationStations } from './stops/fetchSpotReservationStations';
import { TitleWithBackButton } from './stops/SpotReservationStations';
import {
  getStationForId,
  getStationsForIds,
  type StationPair,
  type StationSelectionMode,
} from './stops/stationsOfTicket';

const getRecentJourneyStationPair = (
  stations: SpotReservationStation[],
  recent: RecentJourneyWithPeriodTicketBus | undefined,
): StationPair => ({
  fromStation: recent && getStationForId(stations, recent.fromBusStopId),
  toStation: recent && getStationForId(stations, recent.toBusStopId),
});

const fetchBusStations = async () => (await fetchSpotReservationStations()).filter(({ type }) => type === 'BUS');

/** Loads the stops, then shows the spot reservation for a bus season ticket. */
export function SpotReservationBusContainer(props: SpotReservationBusContainerProps) {
  const { trip, navigation } = props;
  const ticketId = getFirstTicketId(trip);
  const [stations, loadStations] = useScreenData(fetchBusStations);
  const [recent] = useScreenData(
    async () => (ticketId ? getRecentJourneyWithPeriodTicketBusAsyncStorage(ticketId) : undefined),
    [ticketId],
  );
  const hasFailed = stations.type === 'error';

  const zones = trip.seasonAndZoneTicketInformation?.turnitSeasonTicketMetadata;
  if (stations.type === 'success' && recent.type === 'success') {
    const firstZone = getStationsForIds(stations.body, zones?.firstZoneBusStopIds ?? []);
    const secondZone = getStationsForIds(stations.body, zones?.secondZoneBusStopIds ?? []);
    if (firstZone.length > 0 && secondZone.length > 0) {
      return (
        <SpotReservationBus
          {...props}
          key={ticketId}
          firstZoneBusStations={firstZone}
          secondZoneBusStations={secondZone}
          recentJourneyStationPair={getRecentJourneyStationPair(stations.body, recent.body)}
        />
      );
    }
  }
  const isLoaded = stations.type === 'success' && recent.type === 'success';
  return (
    <Page isTopmost>
      <TitleWithBackButton onGoBack={navigation.goBack} />
      {hasFailed || isLoaded ? (
        <LoadFailure
          message={text(hasFailed ? 'could_not_load' : 'no_stops')}
          onRetry={hasFailed ? loadStations : undefined}
          padding={3}
        />
      ) : (
        <ContentLoader flex={1} justifyContent="center" accessibilityLabel={text('loading')} />
      )}
    </Page>
  );
}

export interface SpotReservationBusContainerProps {
  trip: Trip;
  navigation: Navigation;
  /** The chosen day. */
  activeDate: Moment;
  onSwitchDepartureDate: (date: Moment) => void;
  /** The last day that is open for reservation. */
  canReserveSeatsTo: Moment;
  bookableDays: CalendarDay[];
}

interface SpotReservationBusProps extends SpotReservationBusContainerProps {
  firstZoneBusStations: SpotReservationStation[];
  secondZoneBusStations: SpotReservationStation[];
  /** Preselected: the stops of the last reservation. */
  recentJourneyStationPair: StationPair;
}

/** Choose two stops and a day to see the buses that still have spots to reserve. */
export function SpotReservationBus({
  firstZoneBusStations,
  secondZoneBusStations,
  recentJourneyStationPair,
  ...props
}: SpotReservationBusProps) {
  const [{ fromStation, toStation }, setPair] = useState(recentJourneyStationPair);
  const [mode, setMode] = useState<StationSelectionMode>(fromStation ? 'NONE' : 'DEPARTURE');
  const handleSwitchDirection = () => setPair((pair) => ({ fromStation: pair.toStation, toStation: pair.fromStation }));
  const { trip, navigation, activeDate, onSwitchDepartureDate, canReserveSeatsTo } = props;
  return (
    <Page isFullWidth backgroundColor="green.50">
      <SpotReservationBusDeparturesHeader
        {...props}
        fromStation={fromStation}
        toStation={toStation}
        firstZoneStations={firstZoneBusStations}
        secondZoneStations={secondZoneBusStations}
        onFromStationChanged={(station) => setPair((pair) => ({ ...pair, fromStation: station }))}
        onToStationChanged={(station) => setPair((pair) => ({ ...pair, toStation: station }))}
        onSwitchDirection={handleSwitchDirection}
        mode={mode}
        onModeChanged={setMode}
        switchDepartureDate={onSwitchDepartureDate}
      />
      <SpotReservationBusDeparturesContainer
        trip={trip}
        navigation={navigation}
        activeDate={activeDate}
        fromStation={fromStation}
        toStation={toStation}
        onSwitchDepartureDate={onSwitchDepartureDate}
        onSwitchDirection={handleSwitchDirection}
        canReserveTo={canReserveSeatsTo}
        isHidden={mode !== 'NONE'}
      />
    </Page>
  );
}
