import moment from 'moment-timezone';

/** Milliseconds until a time of the backend, which is a local one unless an offset stands behind it; 0 when it has passed. */
export function getTimeRemainingInMs(time: string): number {
  const remaining = moment(time, moment.ISO_8601).diff(moment());
  return Math.max(remaining || 0, 0);
}

export const getTimeRemainingInDuration = (time: string) => moment.duration(getTimeRemainingInMs(time));

/** A clock that begins anew at 24 hours. */
export const formatTimeRemainingForCountdown = (milliseconds: number) => moment.utc(milliseconds).format('HH:mm:ss');
