import moment, { type Moment } from 'moment-timezone';
import { CancellationStatus } from '../legs/CancellationStatus';
import type { OlderLeg } from './olderLeg';
import type { Ticket } from './olderTicket';
import { Operators } from './ticketEnumerations';
import { getTripEnd, isActiveToday, isCurrentlyActive, isExpired as isPast } from './tripTimes';

export const isSingleTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'ENKELTBILLETT';
export const isPeriodTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'PERIODEBILLETT';
export const isTaxiTrip = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'TAXI';
/** A ticket that adds zones to another ticket. */
export const isZoneExtensionTicket = ({ ticketType }: Pick<Ticket, 'ticketType'>) => ticketType === 'SONEUTVIDELSE';
export const isPeriodTicketBus = ({ ticketType, isBusTicket }: Pick<Ticket, 'ticketType' | 'isBusTicket'>) =>
  isPeriodTicket({ ticketType }) && isBusTicket;
/** A ticket for zones, which is valid for some time instead of on one route. Zone extensions are among them. */
export const isHereAndNowTicket = (ticket: Pick<Ticket, 'ticketType' | 'zoneInfo' | 'stationFrom' | 'stationTo'>) =>
  !isPeriodTicket(ticket) && Boolean(ticket.zoneInfo) && !(ticket.stationFrom && ticket.stationTo);
/** Valid for a period instead of one journey. */
export const isTimeTicket = (ticket: Ticket) => isPeriodTicket(ticket) || isHereAndNowTicket(ticket);
export const isPeriodTicketWithSeatReservations = (ticket: Ticket) =>
  isPeriodTicket(ticket) && ticket.hasSeatReservations === true;
export const isTicketStartingToday = ({ validFrom }: Pick<Ticket, 'validFrom'>) =>
  moment(validFrom).isSame(moment(), 'day');

type Validity = Pick<Ticket, 'validFrom' | 'validTo'> & Partial<Pick<Ticket, 'legs'>>;

/** If the train or its replacement is late, the ticket is valid until it arrives. */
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

/** `cancelledAt` can be missing in lists of cancelled tickets. */
export const isCancelled = ({ cancelledAt, isCancelled }: Pick<Ticket, 'cancelledAt' | 'isCancelled'>) =>
  isCancelled === true || Boolean(cancelledAt);
export const isCancelledOrExpired = (ticket: Ticket) => isCancelled(ticket) || isExpired(ticket);

/** The time until the ticket ends, or until it starts. */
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

/** Whether the ride is replaced, cancelled or more than ten minutes late. */
export const hasDeviation = (leg: OlderLeg): boolean =>
  Boolean(leg.alternativeTransport) ||
  Boolean(leg.cancellationInfo) ||
  isLate(leg.arrivalTime, leg.realTimeArrivalTime) ||
  isLate(leg.departureTime, leg.realTimeDepartureTime);

/** Whether the ticket can be moved to this phone. */
export const isTransferable = (ticket: Ticket) =>
  ticket.isTransferable === true && belongsToOtherDevice(ticket) && !isCancelledOrExpired(ticket);
export const isCancellable = (ticket: Ticket) => ticket.isCancellable === true && !isCancelledOrExpired(ticket);

/** For how long the journey of an ended ticket can still be opened. */
const HOURS_TO_LOOK_UP = 5;

/** Whether the ticket won't be used on this phone any more. */
export function isOutOfUse(ticket: Ticket): boolean {
  if (!isCancelledOrExpired(ticket) && !belongsToOtherDevice(ticket)) return false;
  const arrival = ticket.legs?.at(-1)?.arrivalTime;
  return (
    isVovavTicket(ticket) || (arrival !== undefined && moment().diff(moment(arrival), 'hours') >= HOURS_TO_LOOK_UP)
  );
}
