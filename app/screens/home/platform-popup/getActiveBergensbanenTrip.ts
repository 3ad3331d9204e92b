import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import { isTripSingleTicket, isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { ItineraryTrip } from '../../../travel/trips/trip';

export const getActiveBergensbanenTrip = (ticketsAndTrips: TicketListItem[]): ItineraryTrip | undefined =>
  ticketsAndTrips
    .filter(isTripType)
    .filter(isTripSingleTicket)
    .find(({ itinerary }) => itinerary.legs.some(runsOnBergensbanen));
