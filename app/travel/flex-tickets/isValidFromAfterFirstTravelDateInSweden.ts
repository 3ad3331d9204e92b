import moment, { type Moment } from 'moment-timezone';

/**
 * Whether the new Swedish sales system, which has round trips, covers a journey at this time. It starts at midnight of
 * `firstTravelDate`, such as "2026-05-01"; anything else, such as "off", means never.
 */
export function isValidFromAfterFirstTravelDateInSweden(time: Moment, firstTravelDate: string): boolean {
  const start = moment.tz(firstTravelDate, 'YYYY-MM-DD', true, 'Europe/Oslo');
  return start.isValid() && time.isSameOrAfter(start);
}
