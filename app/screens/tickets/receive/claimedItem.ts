import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import type { useNavigation } from '../../../core/navigation/useNavigation';
import { isTripSingleTicket, isTripType } from '../../../travel/trips/itemKinds';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicket } from '../../../travel/trips/olderTicketRules';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';

type Navigation = ReturnType<typeof useNavigation>;

/** The code may have been typed without the order id's hyphens. */
export const findClaimedItem = ({ trips, tickets }: TicketsAndTrips, code: string): Trip | Ticket | undefined =>
  [...trips, ...tickets].find(({ orderId }) => orderId === code || orderId.replaceAll('-', '') === code);

export const navigateToItem = (item: Trip | Ticket, navigation: Navigation): void =>
  isTripType(item) ? navigateToTrip(item, navigation) : navigateToOldTicket(item as Ticket, navigation);

function navigateToTrip(trip: Trip, navigation: Navigation): void {
  if (isTripSingleTicket(trip)) {
    navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } });
    return;
  }
  openTicketsStack(navigation, TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, { trip });
}

function navigateToOldTicket(ticket: Ticket, navigation: Navigation): void {
  const { TICKET_DETAILS, PERIOD_TICKET_DETAILS } = TicketsStackRoute;
  openTicketsStack(navigation, isPeriodTicket(ticket) ? PERIOD_TICKET_DETAILS : TICKET_DETAILS, { ticket });
}

const openTicketsStack = (navigation: Navigation, screen: TicketsStackRoute, params: object): void =>
  navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params });
