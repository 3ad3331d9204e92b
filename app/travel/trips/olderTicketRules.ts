import moment from 'moment-timezone';
import type { OlderLeg, Ticket } from './olderTicket';
import { Operators } from './ticketEnumerations';
import { isActiveToday, isCurrentlyActive, isExpired as isPast } from './tripTimes';

export const isSingleTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'ENKELTBILLETT';
export const isPeriodTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'PERIODEBILLETT';
export const isOlderTaxiTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'TAXI';
export const isTicketStartingToday = ({ validFrom }: Pick<Ticket, 'validFrom'>) =>
  moment(validFrom).isSame(moment(), 'day');

type Validity = Pick<Ticket, 'validFrom' | 'validTo'>;

export const isExpired = ({ validTo }: Validity) => isPast(moment(validTo));
export const isValid = ({ validFrom, validTo }: Validity) => isCurrentlyActive(moment(validFrom), moment(validTo));
export const isValidLaterToday = ({ validFrom, validTo }: Validity) =>
  isActiveToday(moment(validFrom), moment(validTo)) && moment(validFrom).isAfter(moment());

export const belongsToOtherDevice = ({ belongsToThisDevice }: Pick<Ticket, 'belongsToThisDevice'>) =>
  !belongsToThisDevice;

const LOCAL_OPERATORS: string[] = [
  Operators.VOVAV,
  Operators.SKYSS,
  Operators.BRAKAR,
  Operators.KOLUMBUS,
  Operators.VESTFOLD_TELEMARK,
  Operators.OSTFOLD_KOLLEKTIVTRAFIKK,
];
export const isLocalOperatorTicket = ({ operator }: Pick<Ticket, 'operator'>) => LOCAL_OPERATORS.includes(operator);

const isLate = (planned: string, expected: string | undefined) =>
  expected !== undefined && moment(expected).diff(moment(planned), 'minutes') > 10;

/** The ride goes otherwise than it was bought. */
export const hasDeviation = (leg: OlderLeg): boolean =>
  Boolean(leg.alternativeTransport) ||
  Boolean(leg.cancellationInfo) ||
  isLate(leg.arrivalTime, leg.realTimeArrivalTime) ||
  isLate(leg.departureTime, leg.realTimeDepartureTime);
