import moment, { type Moment } from 'moment-timezone';

export const zoneTicketRules = {
  mostPassengers: 8,
  /** A ticket for somebody else waits so long for the one who gets it. */
  daysUntilSentTicketStarts: 7,
};

export const getStartOfSentTicket = (): Moment => moment().add(zoneTicketRules.daysUntilSentTicketStarts, 'days');
