import moment, { type Moment } from 'moment-timezone';
import { useEffect, useRef } from 'react';
import { RetryButton } from '../../../../components/buttons/RetryButton';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { StaticMessageBox } from '../../../../components/messages/StaticMessageBox';
import { waitAtMost } from '../../../../core/lifecycle/waitAtMost';
import { SeatReservationStackRoute } from '../../../../core/navigation/routes/SeatReservationStackRoute';
import type { Navigation } from '../../../../core/navigation/useNavigation';
import { getLoadableErrorMessage, hasError, hasNoValue, hasValue } from '../../../../core/remoteData/LocalLoadable';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { isSuccessItinerariesState } from '../../../../travel/search/itinerary-context/itineraryReducer';
import { getFirstTicketId } from '../../../../travel/seat-reservations/reservationTickets';
import type { Trip } from '../../../../travel/trips/trip';
import { departureItemTexts } from '../../departures/departureItemTexts';
import { DepartureLoadingAnimationContainer } from '../../departures/list/DepartureLoadingAnimation';
import { seatReservationTexts as text } from '../../seatReservationTexts';
import { busSpotTexts } from '../busSpotTexts';
import { saveRecentJourneyWithPeriodTicketBusToAsyncStorage } from '../recentJourneyWithPeriodTicketBus';
import type { SpotReservationStation } from '../SpotReservationStation';
import { SpotReservationBusDeparturesList } from './SpotReservationBusDeparturesList';
import { useSpotReservationDepartures } from './useSpotReservationDepartures';

interface SpotReservationBusDeparturesContainerProps {
  trip: Trip;
  navigation: Navigation;
  activeDate: Moment;
  fromStation: SpotReservationStation | undefined;
  toStation: SpotReservationStation | undefined;
  onSwitchDepartureDate: (date: Moment) => void;
  onSwitchDirection: () => void;
  canReserveTo: Moment;
  /** True while a stop is being chosen. */
  isHidden: boolean;
}

/** The departures between the two stops, or why nothing can be reserved. */
export function SpotReservationBusDeparturesContainer({
  isHidden,
  ...props
}: SpotReservationBusDeparturesContainerProps) {
  return (
    <Box padding={2} gap={2} style={[contentWidth, { display: isHidden ? 'none' : 'flex' }]}>
      <Departures {...props} />
    </Box>
  );
}

function Departures({
  trip,
  navigation,
  activeDate,
  fromStation,
  toStation,
  onSwitchDepartureDate,
  onSwitchDirection,
  canReserveTo,
}: Omit<SpotReservationBusDeparturesContainerProps, 'isHidden'>) {
  const found = useSpotReservationDepartures(trip, activeDate, fromStation, toStation);
  const { itineraryState, offersLoadable, bookableDepartures, search } = found;
  const offers = hasValue(offersLoadable) ? offersLoadable.content.itineraryOffers : [];
  const reserve = useReceipt({ trip, navigation, fromStation, toStation, offers, search });

  if (!fromStation || !toStation) {
    return <StaticMessageBox type="INFO" markdown={busSpotTexts('failed_to_find_itineraries_missing_stations')} />;
  }
  const { type } = itineraryState;
  if (found.currentState !== 'FINISHED' || type === 'initial-loading' || type === 'fetching-later') {
    return <DepartureLoadingAnimationContainer />;
  }
  if (hasError(offersLoadable) || !isSuccessItinerariesState(itineraryState)) {
    return (
      <>
        <StaticMessageBox type="ERROR" markdown={getLoadableErrorMessage(offersLoadable)} />
        <RetryButton onRetry={search} />
      </>
    );
  }
  if (found.isAlreadyBooked) {
    return (
      <MessageWithWayOn
        type="INFO"
        message={busSpotTexts('already_reserved_spot_for_given_direction')}
        wayOn={text('switch_direction')}
        onPress={onSwitchDirection}
      />
    );
  }
  if (!found.hasNoBookableDepartures && !hasNoValue(offersLoadable)) {
    return (
      <SpotReservationBusDeparturesList
        itineraries={bookableDepartures}
        activeDate={activeDate}
        onDeparturePressed={reserve}
        hideFetchButton={found.hideFetchButton}
        onFetchLaterItineraries={found.onFetchLaterItineraries}
      />
    );
  }
  const nextDay = moment(activeDate.format('YYYY-MM-DD')).add(1, 'day');
  return (
    <MessageWithWayOn
      type={found.isAfterLastBus ? 'INFO' : 'ERROR'}
      message={
        found.isAfterLastBus
          ? departureItemTexts('no_more_departures_this_day')
          : busSpotTexts('failed_to_find_itineraries_route_does_not_exist')
      }
      wayOn={
        nextDay.isAfter(canReserveTo, 'day') ? undefined : busSpotTexts('failed_to_find_itineraries_next_day_button')
      }
      onPress={() => onSwitchDepartureDate(nextDay)}
    />
  );
}

interface ReceiptOptions
  extends Pick<SpotReservationBusDeparturesContainerProps, 'trip' | 'navigation' | 'fromStation' | 'toStation'> {
  offers: ItineraryOffer[];
  search: () => void;
}

/** Opens the receipt, where the spot is reserved. Reloads the departures when the traveller comes back. */
function useReceipt({ trip, navigation, fromStation, toStation, offers, search }: ReceiptOptions) {
  const hasLeft = useRef(false);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (hasLeft.current) search();
        hasLeft.current = false;
      }),
    [navigation, search],
  );
  return async (departure: ItineraryV2) => {
    const offer = offers.find(({ itineraryId }) => itineraryId === departure.id);
    if (!offer || hasLeft.current) return;
    hasLeft.current = true; // ignores a second press
    const ticketId = getFirstTicketId(trip);
    const journey = { fromBusStopId: fromStation?.id ?? '', toBusStopId: toStation?.id ?? '' };
    if (ticketId) await waitAtMost(saveRecentJourneyWithPeriodTicketBusToAsyncStorage(ticketId, journey));
    if (!navigation.isFocused()) return;
    navigation.navigate(SeatReservationStackRoute.SPOT_RESERVATION_RECEIPT, { offer, onGoBack: navigation.goBack });
  };
}

interface MessageWithWayOnProps {
  type: 'ERROR' | 'INFO';
  message: string;
  wayOn: string | undefined;
  onPress: () => void;
}

const MessageWithWayOn = ({ type, message, wayOn, onPress }: MessageWithWayOnProps) => (
  <>
    <StaticMessageBox type={type} markdown={message} />
    {wayOn ? (
      <Button variant="secondary" size="lg" onPress={onPress}>
        {wayOn}
      </Button>
    ) : null}
  </>
);
