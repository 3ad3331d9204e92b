import moment from 'moment-timezone';

const SEASON_TICKETS = ['SEASON_TICKET_STATION_BASED', 'SEASON_TICKET_ZONE_BASED'];

/** What the rules read of a bought trip. */
export interface TripValidity {
  earliestValidFrom: string;
  latestValidTo: string;
  seasonAndZoneTicketInformation?: { type: string } | null;
}

/** What the rules read of an older ticket. */
export interface TicketValidity {
  ticketType: string;
  validFrom: string;
  validTo: string;
}

export const isTripSeasonTicket = ({ seasonAndZoneTicketInformation }: TripValidity) =>
  SEASON_TICKETS.includes(seasonAndZoneTicketInformation?.type ?? '');

export const isPeriodTicket = ({ ticketType }: TicketValidity) => ticketType === 'PERIODEBILLETT';

export const isTripStartingToday = ({ earliestValidFrom }: TripValidity) => isOnToday(earliestValidFrom);

export const isTicketStartingToday = ({ validFrom }: TicketValidity) => isOnToday(validFrom);

const isOnToday = (time: string) => moment(time).isSame(moment(), 'day');
