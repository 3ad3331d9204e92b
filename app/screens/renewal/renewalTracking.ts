import moment, { type Moment } from 'moment-timezone';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { getAbsoluteDiff, stringFormatDiff } from '../../core/formatting/durations';
import { parseTicketEnd } from './parseTicketEnd';

const events = createAnalyticsEvents('TO_PAYMENT_BUTTON');

/** How long before or after the end of the old ticket its successor is bought. */
export function getTrackingParameterToPayment(validTo?: string): Record<string, string> {
  const end = parseTicketEnd(validTo);
  if (!end) return {};
  const span = stringFormatDiff(getAbsoluteDiff(moment(), end));
  return end.isAfter() ? { timeBeforeExpiration: span } : { timeAfterExpiration: span };
}

/** How far in the future the chosen start is. */
export const getTrackingParameterStartTimeChanged = (start: Moment): string =>
  stringFormatDiff(moment.duration(start.diff(moment())));

export const logToPayment = (validTo?: string): void =>
  events.TO_PAYMENT_BUTTON(getTrackingParameterToPayment(validTo));
