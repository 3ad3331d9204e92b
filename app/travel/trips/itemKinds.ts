import type { TaxiTrip } from '../taxi/taxiTrip';
import type { IdTicketContract } from './id-tickets/idTicketContract';
import type { Ticket } from './olderTicket';
import { SeasonOrZoneTicketBaseType } from './ticketEnumerations';
import type { TicketListItem, TripPlaceholder } from './ticketListItem';
import type { ItineraryTrip, SeasonOrZoneTrip, Trip } from './trip';

export const isTripType = (item: TicketListItem): item is Trip => item.type === 'trip';
export const isTicketType = (item: TicketListItem): item is Ticket => item.type === 'ticket';
export const isTaxiTripType = (item: TicketListItem): item is TaxiTrip & { type: 'taxiTrip' } =>
  item.type === 'taxiTrip';
export const isContractType = (item: TicketListItem): item is IdTicketContract => item.type === 'contract';
export const isTripPlaceholder = (item: TicketListItem): item is TripPlaceholder => item.type === 'placeholder';

/** The fields that tell kinds of trips apart. Stored trips have them too. */
type TripForm = Pick<Trip, 'itinerary' | 'seasonAndZoneTicketInformation'>;

const isOfType = ({ seasonAndZoneTicketInformation }: TripForm, ...types: string[]) =>
  seasonAndZoneTicketInformation !== undefined && types.includes(seasonAndZoneTicketInformation.type);

export const isTripSingleTicket = (trip: TripForm): trip is ItineraryTrip => Boolean(trip.itinerary);
export const isTripSeasonOrZoneTicket = (trip: TripForm): trip is SeasonOrZoneTrip =>
  Boolean(trip.seasonAndZoneTicketInformation);
export const isSeasonOrZoneTrip = isTripSeasonOrZoneTicket;
export const isTripSeasonTicket = (trip: TripForm) =>
  isOfType(
    trip,
    SeasonOrZoneTicketBaseType.SEASON_TICKET_STATION_BASED,
    SeasonOrZoneTicketBaseType.SEASON_TICKET_ZONE_BASED,
  );
export const isTripSingleZoneTicket = (trip: TripForm) =>
  isOfType(trip, SeasonOrZoneTicketBaseType.SINGLE_TICKET_ZONE_BASED);

export const isStationBasedSeasonOrZoneTrip = ({ seasonAndZoneTicketInformation: product }: TripForm) =>
  Boolean(product?.fromId && product.toId);
