import moment, { type Moment } from 'moment-timezone';

export const MOST_PASSENGERS = 8;

const DAYS_UNTIL_SENT_TICKET_STARTS = 7;

/** A ticket for somebody else waits so long for the one who gets it. */
export const getStartOfSentTicket = (): Moment => moment().add(DAYS_UNTIL_SENT_TICKET_STARTS, 'days');
