import moment, { type Moment } from 'moment-timezone';

/**
 * Whether the new Swedish sales, which include round trips, cover a journey at this time. They begin with the start of a
 * day such as "2026-05-01"; "off" and all else means never.
 */
export function isValidFromAfterFirstTravelDateInSweden(time: Moment, firstTravelDate: string): boolean {
  const start = moment.tz(firstTravelDate, 'YYYY-MM-DD', true, 'Europe/Oslo');
  return start.isValid() && time.isSameOrAfter(start);
}
