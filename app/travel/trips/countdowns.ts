import moment from 'moment-timezone';

/** Milliseconds until a time from the backend; 0 when it has passed. A time without an offset is local time. */
export function getTimeRemainingInMs(time: string): number {
  const remaining = moment(time, moment.ISO_8601).diff(moment());
  return Math.max(remaining || 0, 0);
}

export const getTimeRemainingInDuration = (time: string) => moment.duration(getTimeRemainingInMs(time));

/** Starts again from zero after 24 hours. */
export const formatTimeRemainingForCountdown = (milliseconds: number) => moment.utc(milliseconds).format('HH:mm:ss');
