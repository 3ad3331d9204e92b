import moment, { type Moment } from 'moment-timezone';
import { CancellationStatus } from '../legs/CancellationStatus';
import type { OlderLeg } from './olderLeg';
import type { Ticket } from './olderTicket';
import { Operators } from './ticketEnumerations';
import { getTripEnd, isActiveToday, isCurrentlyActive, isExpired as isPast } from './tripTimes';

export const isSingleTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'ENKELTBILLETT';
export const isPeriodTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'PERIODEBILLETT';
export const isTaxiTrip = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'TAXI';
/** One that extends the zones of another ticket. */
export const isZoneExtensionTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'SONEUTVIDELSE';
export const isPeriodTicketBus = ({ ticketType, isBusTicket }: Pick<Ticket, 'ticketType' | 'isBusTicket'>) =>
  isPeriodTicket({ ticketType }) && isBusTicket;
/** For a zone, such as an extension of another ticket: it lasts for a while instead of leading somewhere. */
export const isHereAndNowTicket = (ticket: Pick<Ticket, 'ticketType' | 'zoneInfo' | 'stationFrom' | 'stationTo'>) =>
  !isPeriodTicket(ticket) && Boolean(ticket.zoneInfo) && !(ticket.stationFrom && ticket.stationTo);
/** Holds for a time, whatever is travelled in it. */
export const isTimeTicket = (ticket: Ticket) => isPeriodTicket(ticket) || isHereAndNowTicket(ticket);
export const isPeriodTicketWithSeatReservations = (ticket: Ticket) =>
  isPeriodTicket(ticket) && ticket.hasSeatReservations === true;
export const isTicketStartingToday = ({ validFrom }: Pick<Ticket, 'validFrom'>) =>
  moment(validFrom).isSame(moment(), 'day');

type Validity = Pick<Ticket, 'validFrom' | 'validTo'> & Partial<Pick<Ticket, 'legs'>>;

/** It lasts until its train is there, however late, or the bus that runs instead. */
export const getTicketEnd = ({ validTo, legs = [] }: Omit<Validity, 'validFrom'>): Moment =>
  getTripEnd({
    latestValidTo: validTo,
    itinerary: {
      arrivalTime: '',
      legs: legs.map(({ alternativeTransport: instead, ...leg }) => ({
        departureScheduled: leg.departureTime,
        arrivalScheduled: leg.arrivalTime,
        arrivalRealTime: instead?.arrivalTime ?? leg.realTimeArrivalTime,
        cancellationStatus: CancellationStatus[leg.cancellationInfo && !instead ? 'FULLY_CANCELLED' : 'NOT_CANCELLED'],
      })),
    },
  });

export const isExpired = (ticket: Validity) => isPast(getTicketEnd(ticket));
export const isValid = (ticket: Validity) => isCurrentlyActive(moment(ticket.validFrom), getTicketEnd(ticket));
export const isValidLaterToday = (ticket: Validity) =>
  isActiveToday(moment(ticket.validFrom), getTicketEnd(ticket)) && moment(ticket.validFrom).isAfter(moment());

/** Lists of cancelled tickets needn't tell when that was. */
export const isCancelled = ({ cancelledAt, isCancelled }: Pick<Ticket, 'cancelledAt' | 'isCancelled'>) =>
  isCancelled === true || Boolean(cancelledAt);
export const isCancelledOrExpired = (ticket: Ticket) => isCancelled(ticket) || isExpired(ticket);

/** Until the ticket ends, or until it begins. */
export const getCountdown = ({ validFrom, validTo }: Validity, isActive: boolean) =>
  moment.duration(moment(isActive ? validTo : validFrom).diff(moment()));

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

const isOf = (name: string) => (ticket: Pick<Ticket, 'operator'>) => ticket.operator.toUpperCase() === name;
export const isVovavTicket = isOf(Operators.VOVAV);
export const isKolumbusTicket = isOf(Operators.KOLUMBUS);

const isLate = (planned: string, expected: string | undefined) =>
  expected !== undefined && moment(expected).diff(moment(planned), 'minutes') > 10;

/** The ride goes otherwise than it was bought. */
export const hasDeviation = (leg: OlderLeg): boolean =>
  Boolean(leg.alternativeTransport) ||
  Boolean(leg.cancellationInfo) ||
  isLate(leg.arrivalTime, leg.realTimeArrivalTime) ||
  isLate(leg.departureTime, leg.realTimeDepartureTime);

/** It can move from the other phone to this one. */
export const isTransferable = (ticket: Ticket) =>
  ticket.isTransferable === true && belongsToOtherDevice(ticket) && !isCancelledOrExpired(ticket);
export const isCancellable = (ticket: Ticket) => ticket.isCancellable === true && !isCancelledOrExpired(ticket);

/** How long the journey of a ticket that is over can still be looked up. */
const HOURS_TO_LOOK_UP = 5;

/** Nobody will travel with it from this phone any more. */
export function isOutOfUse(ticket: Ticket): boolean {
  if (!isCancelledOrExpired(ticket) && !belongsToOtherDevice(ticket)) return false;
  const arrival = ticket.legs?.at(-1)?.arrivalTime;
  return (
    isVovavTicket(ticket) || (arrival !== undefined && moment().diff(moment(arrival), 'hours') >= HOURS_TO_LOOK_UP)
  );
}
