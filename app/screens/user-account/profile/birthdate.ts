import moment, { type Moment } from 'moment-timezone';

/** The earliest that can be chosen. The backend also uses it for a birth date that nobody has given. */
export const getEarliestBirthdate = (): Moment => moment('1900-01-01');

/** The latest: nobody is too young for a profile. */
export const getLatestBirthdate = (): Moment => moment();

export const isKnownBirthdate = (date: Moment): boolean => date.isAfter(getEarliestBirthdate());

/** Where the date wheel starts: far from today's date while there is no birth date, so that fewer turns lead to it. */
export const getWheelStart = (date: Moment): Moment => (isKnownBirthdate(date) ? date : moment('1990-01-01'));

export const formatBirthdate = (date: Moment): string => date.format('D. MMMM YYYY');
