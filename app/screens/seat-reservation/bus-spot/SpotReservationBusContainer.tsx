import { Page } from '../../../components/layout/Page';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { getFirstTicketId } from '../../../travel/seat-reservations/reservationTickets';
import { busSpotTexts as text } from './busSpotTexts';
import {
  getRecentJourneyWithPeriodTicketBusAsyncStorage,
  type RecentJourneyWithPeriodTicketBus,
} from './recentJourneyWithPeriodTicketBus';
import { SpotReservationBus, type SpotReservationBusContainerProps } from './SpotReservationBus';
import type { SpotReservationStation } from './SpotReservationStation';
import { fetchSpotReservationStations } from './stops/fetchSpotReservationStations';
import { TitleWithBackButton } from './stops/SpotReservationStations';
import { getStationForId, getStationsForIds, type StationPair } from './stops/stationsOfTicket';

const getRecentJourneyStationPair = (
  stations: SpotReservationStation[],
  recent: RecentJourneyWithPeriodTicketBus | undefined,
): StationPair => ({
  fromStation: recent && getStationForId(stations, recent.fromBusStopId),
  toStation: recent && getStationForId(stations, recent.toBusStopId),
});

const fetchBusStations = async () => (await fetchSpotReservationStations()).filter(({ type }) => type === 'BUS');

/** Reserving spots with a bus season ticket, as soon as its stops are there. */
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
