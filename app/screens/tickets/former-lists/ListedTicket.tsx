import { useEffect } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import {
  isTicketType,
  isTripSeasonOrZoneTicket,
  isTripSingleTicket,
  isTripType,
} from '../../../travel/trips/itemKinds';
import type { Ticket as OlderTicket } from '../../../travel/trips/olderTicket';
import { isPeriodTicket, isSingleTicket, isTaxiTrip } from '../../../travel/trips/olderTicketRules';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { useReloadActiveTripsRemotely } from '../../../travel/trips/trips-state/activeTrips';
import type { TripStatus } from '../my-trips/TripStatus';
import { OlderListTicket } from './OlderListTicket';
import { SeasonOrZoneTicket } from './SeasonOrZoneTicket';
import { TaxiTrip } from './TaxiTrip';
import { TicketWrapper } from './TicketWrapper';
import { TripListItem } from './TripListItem';

interface ListedTicketProps {
  item: TicketListItem;
  index: number;
  status: TripStatus;
  onInspect: (ticket: OlderTicket) => void;
  onMoveHere: (trip: Trip) => void;
}

const isKnown = (item: TicketListItem): item is Trip | OlderTicket =>
  isTripType(item)
    ? isTripSeasonOrZoneTicket(item) || isTripSingleTicket(item)
    : isTicketType(item) && [isSingleTicket, isPeriodTicket, isTaxiTrip].some((isKind) => isKind(item));

/** Chooses the card for an item. An unknown kind of item is logged and skipped, so that the others still show. */
export function ListedTicket(props: ListedTicketProps) {
  const { item, index } = props;
  if (!isKnown(item)) return <UnknownItem item={item} />;
  return (
    <TicketWrapper index={index}>
      {isTripType(item) ? <TripCard {...props} trip={item} /> : <OlderTicketCard {...props} ticket={item} />}
    </TicketWrapper>
  );
}

function UnknownItem({ item }: { item: TicketListItem }) {
  const orderId = 'orderId' in item ? item.orderId : undefined;
  useEffect(() => {
    remoteLogger.error(LogSource.TICKETS, 'Could not map order for unknown reason', { orderId });
  }, [orderId]);
  return null;
}

function TripCard({ trip, status, onMoveHere }: ListedTicketProps & { trip: Trip }) {
  const navigation = useNavigation();
  const reload = useReloadActiveTripsRemotely();
  const isCancelled = status === 'CANCELLED';
  const inspect = () => navigation.navigate(MainAppRoute.TICKET_INSPECTION_SCREEN, trip);
  const openModal = () => onMoveHere(trip);
  if (isTripSeasonOrZoneTicket(trip)) {
    const openDetails = () => {
      navigation.navigate(TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, { trip, isTripCancelled: isCancelled });
    };
    return (
      <SeasonOrZoneTicket
        trip={trip}
        isTripCancelled={isCancelled}
        onNavigateToSeasonTicket={openDetails}
        {...(!isCancelled && { onNavigateToInspection: inspect })}
        onTicketStateChange={reload}
        openModal={openModal}
      />
    );
  }
  if (!isTripSingleTicket(trip)) return null;
  const params = { trip, isCancelled };
  return (
    <TripListItem
      trip={trip}
      isCancelled={isCancelled}
      onNavigateToTrip={() =>
        navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params })
      }
      onInspectionClicked={inspect}
      openModal={openModal}
    />
  );
}

function OlderTicketCard({ ticket, status, onInspect }: ListedTicketProps & { ticket: OlderTicket }) {
  const reload = useReloadActiveTripsRemotely();
  if (isTaxiTrip(ticket)) return <TaxiTrip trip={ticket} isActiveTrip={status === 'ACTIVE'} />;
  return <OlderListTicket ticket={ticket} onTicketStateChange={reload} onInspectionClicked={onInspect} />;
}
