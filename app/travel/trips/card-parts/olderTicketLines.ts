import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getFromAndToText } from '../../places/getFromAndToText';
import type { Ticket } from '../olderTicket';
import {
  getTicketEnd,
  isExpired,
  isLocalOperatorTicket,
  isPeriodTicket,
  isTaxiTrip,
  isValid,
  isValidLaterToday,
} from '../olderTicketRules';
import { olderTicketTexts as text } from './olderTicketTexts';
import { getTaxiStatusText } from './taxiLines';

/** The title of an older ticket's card. */
export function getStationsOrZones(ticket: Ticket): string {
  const { stationFrom, stationTo, zoneInfo, stationFromCity, stationToCity } = ticket;
  if (stationFrom && stationTo) return getFromAndToText({ from: stationFrom, to: stationTo });
  if (zoneInfo) return zoneInfo;
  return stationFromCity && stationToCity ? getFromAndToText({ from: stationFromCity, to: stationToCity }) : '';
}

export const getExpiredTimeDescription = (end: Moment, now: Moment): string =>
  getFormattedDate(end, end.isSame(now, 'day') ? DateFormat.Time : DateFormat.DateShortMonth);

/** How long the ticket is still valid, or when it ended. */
export function getExpiresInText(end: Moment): string {
  const now = moment();
  const [minutes, hours] = [end.diff(now, 'minutes'), end.diff(now, 'hours')];
  if (minutes < 0) return `${text('expired_text')} ${getExpiredTimeDescription(end, now)}`;
  if (hours === 0) return text('expires_text')(minutes, text('minutes'));
  if (hours <= 24) return text('expires_text')(hours, text('hours'));
  return text('expires_text')(end.diff(now, 'days'), text('days'));
}

/** The state of an older ticket. */
export function getTicketSubText(ticket: Ticket): string {
  if (isTaxiTrip(ticket)) return getTaxiStatusText(ticket.taxiStatus);
  if (isExpired(ticket)) return getExpiresInText(moment(ticket.validTo));
  const from = moment(ticket.validFrom);
  const lasts = isPeriodTicket(ticket) || isLocalOperatorTicket(ticket);
  if (isValid(ticket)) return lasts ? getExpiresInText(getTicketEnd(ticket)) : text('active');
  const isLaterToday = isValidLaterToday(ticket);
  if (isLaterToday && lasts) return `${text('active_in')}\u00A0${getFormattedDate(from, DateFormat.Time)}`;
  const departure = isLaterToday ? moment(ticket.legs?.[0]?.departureTime ?? ticket.validFrom) : from;
  return `${text('valid')} ${getFormattedDate(departure, DateFormat.DateTime)}`;
}
