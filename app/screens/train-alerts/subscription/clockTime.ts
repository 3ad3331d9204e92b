import moment, { type Moment } from 'moment-timezone';

const FORMAT = 'HH:mm';

/** A time by the clock, on a day without a change of the clocks. */
export const parseClockTime = (text: string): Moment => moment.utc(`2000-01-03 ${text}`, `YYYY-MM-DD ${FORMAT}`);

export const formatClockTime = (time: Moment): string => time.format(FORMAT);
