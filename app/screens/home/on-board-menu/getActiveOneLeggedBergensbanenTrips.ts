import moment from 'moment-timezone';
import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import { isFullyCancelledLeg, isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { isTripSingleTicket, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { getTripEnd, isCurrentlyActive } from '../../../travel/trips/tripTimes';

/** Nobody is on board of a late train that has yet to leave. */
function getDeparture({ earliestValidFrom, itinerary: { legs } }: ItineraryTrip): string {
  const [leg] = legs;
  return (leg && isPublicTransportLeg(leg) && leg.departureRealTime) || earliestValidFrom;
}

/** Whoever holds one of them is on board now: before or after another ride nobody could tell. */
export const getActiveOneLeggedBergensbanenTrips = (ticketsAndTrips: TicketListItem[]): ItineraryTrip[] =>
  ticketsAndTrips
    .filter(isTripType)
    .filter(isTripSingleTicket)
    .filter(({ itinerary: { legs } }) => legs.length === 1 && legs.every(runsOnBergensbanen))
    .filter(({ itinerary: { legs } }) => !legs.some(isFullyCancelledLeg))
    .filter((trip) => isCurrentlyActive(moment(getDeparture(trip)), getTripEnd(trip)));
