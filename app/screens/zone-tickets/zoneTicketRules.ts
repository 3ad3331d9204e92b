import moment, { type Moment } from 'moment-timezone';

export const zoneTicketRules = {
  mostPassengers: 8,
  /** Days until a ticket for somebody else starts by itself. */
  daysUntilSentTicketStarts: 7,
};

export const getStartOfSentTicket = (): Moment => moment().add(zoneTicketRules.daysUntilSentTicketStarts, 'days');
