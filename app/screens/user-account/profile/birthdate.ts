import moment, { type Moment } from 'moment-timezone';

/** The earliest birth date allowed. The backend also uses it for missing birth dates. */
export const getEarliestBirthdate = (): Moment => moment('1900-01-01');

/** The latest birth date allowed. There is no minimum age for a profile. */
export const getLatestBirthdate = (): Moment => moment();

export const isKnownBirthdate = (date: Moment): boolean => date.isAfter(getEarliestBirthdate());

/** Start of the date picker. Without a birth date it starts in 1990, which needs less scrolling than today. */
export const getWheelStart = (date: Moment): Moment => (isKnownBirthdate(date) ? date : moment('1990-01-01'));

export const formatBirthdate = (date: Moment): string => date.format('D. MMMM YYYY');
