import moment from 'moment-timezone';
import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import { isTripSingleTicket, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { getTripEnd, isCurrentlyActive } from '../../../travel/trips/tripTimes';

/** Whoever holds one of them is on board now: before or after another ride nobody could tell. */
export const getActiveOneLeggedBergensbanenTrips = (ticketsAndTrips: TicketListItem[]): ItineraryTrip[] =>
  ticketsAndTrips
    .filter(isTripType)
    .filter(isTripSingleTicket)
    .filter(({ itinerary: { legs } }) => legs.length === 1 && legs.every(runsOnBergensbanen))
    .filter((trip) => isCurrentlyActive(moment(trip.earliestValidFrom), getTripEnd(trip)));
