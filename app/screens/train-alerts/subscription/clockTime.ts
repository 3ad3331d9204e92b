import moment, { type Moment } from 'moment-timezone';

const FORMAT = 'HH:mm';

/** Parses a clock time. The fixed UTC date avoids daylight-saving changes. */
export const parseClockTime = (text: string): Moment => moment.utc(`2000-01-03 ${text}`, `YYYY-MM-DD ${FORMAT}`);

export const formatClockTime = (time: Moment): string => time.format(FORMAT);
