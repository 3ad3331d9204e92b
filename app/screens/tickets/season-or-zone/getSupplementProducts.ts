import { SeasonOrZoneTicketBaseType } from '../../../travel/trips/ticketEnumerations';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';

/** Extras bought with the ticket. Only tickets between two stations can have them. */
export const getSupplementProducts = ({
  type,
  supplementProducts = [],
}: SeasonOrZoneTrip['seasonAndZoneTicketInformation']): string[] =>
  type === SeasonOrZoneTicketBaseType.SEASON_TICKET_STATION_BASED ? supplementProducts : [];
