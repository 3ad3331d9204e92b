import { useReducer, useState } from 'react';
import { Column } from '../../../components/layout/Column';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { reportIsAtTop } from '../../../components/layout/reportIsAtTop';
import { BASE_SHADOW_STYLES } from '../../../components/styles';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { EmployeeInfoBox } from '../../../travel/trips/card-parts/EmployeeInfoBox';
import { GoneNotice } from '../../../travel/trips/card-parts/GoneNotice';
import { References } from '../../../travel/trips/card-parts/References';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { useForceReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';
import { useHeldTicket } from '../../../travel/trips/trips-state/useHeldTicket';
import { isTripActive, isTripExpired } from '../../../travel/trips/tripTimes';
import { useStateUpdateOnActivation } from '../../../travel/trips/useStateUpdateOnActivation';
import { TicketInformation } from '../send/TicketInformation';
import { ExtraZoneAndRenewContainer } from './ExtraZoneAndRenewContainer';
import { SeasonOrZoneTicketTitleWithCountdown } from './SeasonOrZoneTicketTitleWithCountdown';
import { TicketHandover } from './TicketHandover';
import { TicketReservations } from './TicketReservations';
import { TicketRows } from './TicketRows';
import { Inspection } from './ticketInspectionButton';
import { useScrollToReservations } from './useScrollToReservations';

interface SeasonOrZoneTicketDetailsParams {
  trip: SeasonOrZoneTrip;
  isTripCancelled?: boolean;
}

export function SeasonOrZoneTicketDetails() {
  const { trip, isTripCancelled = false } = useRouteParams<SeasonOrZoneTicketDetailsParams>();
  return trip ? <TicketDetails trip={trip} isTripCancelled={isTripCancelled} /> : <NothingToShow />;
}

function TicketDetails({ trip: given, isTripCancelled: isCancelled }: Required<SeasonOrZoneTicketDetailsParams>) {
  const navigation = useNavigation();
  const reloadActiveTrips = useForceReloadActiveTripsRemotely();
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  const { ticket: trip, isHeld, isGone } = useHeldTicket(given);
  // An expired or cancelled ticket can be viewed but not used.
  const usable = isHeld && !isCancelled ? trip : undefined;
  const isOut = isCancelled || isGone;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useRerenderEvery(60_000);
  useStateUpdateOnActivation(trip, redraw, isOut);
  const { page, followPart, followReservations, scrollToReservations } = useScrollToReservations();
  const end = () => {
    redraw(); // updates the screen even without a network
    reloadActiveTrips();
  };
  return (
    <Box flex={1}>
      <Page
        isFullWidth
        innerRef={page}
        {...reportIsAtTop(setScrollIsOnTop)}
        backgroundColor="cloudy"
        style={{ paddingBottom: 100 }}
      >
        <Box backgroundColor="white" style={BASE_SHADOW_STYLES}>
          {isGone && !isCancelled ? <GoneNotice /> : null}
          <Column padding={3} gap={2}>
            <Text variant="sm">{trip.seasonAndZoneTicketInformation.operator}</Text>
            <SeasonOrZoneTicketTitleWithCountdown
              trip={trip}
              isTripCancelled={isOut}
              isActive={isTripActive(trip)}
              onTicketStateChange={end}
            />
            <TicketInformation trip={trip} isCancelled={isCancelled} />
          </Column>
        </Box>
        <Column paddingHorizontal={3} paddingTop={3} gap={3} onLayout={followPart}>
          {usable ? <TicketHandover trip={usable} /> : null}
          {usable && !isTripExpired(usable) ? (
            <TicketReservations
              trip={usable}
              onLayout={followReservations}
              scrollToBeginningOfSeatReservation={scrollToReservations}
            />
          ) : null}
          {usable || (isTripExpired(trip) && !isCancelled) ? (
            <ExtraZoneAndRenewContainer
              trip={trip}
              navigation={navigation}
              isTicketOnCurrentDevice={tripTicketsOnCurrentDevice(trip)}
            />
          ) : null}
          {isForEmployee(trip) ? <EmployeeInfoBox /> : null}
          <TicketRows trip={trip} isHeld={usable !== undefined} />
          <References orderId={trip.orderId} externalReferences={trip.externalReferences ?? []} />
        </Column>
      </Page>
      {usable ? (
        <Inspection
          trip={usable}
          scrollIsOnTop={scrollIsOnTop}
          onPressInspection={() => navigation.navigate(MainAppRoute.TICKET_INSPECTION_SCREEN, usable)}
        />
      ) : null}
    </Box>
  );
}

const isForEmployee = ({ validations = [] }: SeasonOrZoneTrip) =>
  validations.some(({ passengerType }) => passengerType === 'EMPLOYEE');
