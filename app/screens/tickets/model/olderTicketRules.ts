import moment from 'moment-timezone';
import type { Ticket } from './olderTicket';

export const isPeriodTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'PERIODEBILLETT';
export const isOlderTaxiTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'TAXI';
export const isTicketStartingToday = ({ validFrom }: Pick<Ticket, 'validFrom'>) =>
  moment(validFrom).isSame(moment(), 'day');
