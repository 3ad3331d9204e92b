import moment from 'moment-timezone';
import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import { isFullyCancelledLeg, isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { isTripSingleTicket, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { getTripEnd, isCurrentlyActive } from '../../../travel/trips/tripTimes';

/** While a late train hasn't left, nobody is on board. */
function getDeparture({ earliestValidFrom, itinerary: { legs } }: ItineraryTrip): string {
  const [leg] = legs;
  return (leg && isPublicTransportLeg(leg) && leg.departureRealTime) || earliestValidFrom;
}

/**
 * Trips whose holder is on board now. Only trips with a single ride count, since others don't tell which train that is.
 */
export const getActiveOneLeggedBergensbanenTrips = (ticketsAndTrips: TicketListItem[]): ItineraryTrip[] =>
  ticketsAndTrips
    .filter(isTripType)
    .filter(isTripSingleTicket)
    .filter(({ itinerary: { legs } }) => legs.length === 1 && legs.every(runsOnBergensbanen))
    .filter(({ itinerary: { legs } }) => !legs.some(isFullyCancelledLeg))
    .filter((trip) => isCurrentlyActive(moment(getDeparture(trip)), getTripEnd(trip)));
