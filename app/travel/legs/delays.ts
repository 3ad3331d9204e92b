import moment from 'moment-timezone';

/** Whole minutes behind the timetable; negative when the train is early. */
const getDelay = (scheduled: string, realtime: string | undefined): number =>
  realtime ? moment(realtime).diff(moment(scheduled), 'minutes') : 0;

export const isDelayedAtLeastOneMinute = (scheduled: string, realtime?: string) => getDelay(scheduled, realtime) >= 1;
export const isDelayedMoreThanFiveMinutes = (scheduled: string, realtime?: string) => getDelay(scheduled, realtime) > 5;
