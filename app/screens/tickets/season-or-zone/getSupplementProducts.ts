import { SeasonOrZoneTicketBaseType } from '../../../travel/trips/ticketEnumerations';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';

/** What was bought on top, which only a ticket between two stations can have. */
export const getSupplementProducts = ({
  type,
  supplementProducts = [],
}: SeasonOrZoneTrip['seasonAndZoneTicketInformation']): string[] =>
  type === SeasonOrZoneTicketBaseType.SEASON_TICKET_STATION_BASED ? supplementProducts : [];
