import moment from 'moment-timezone';

/** Whether the journey is in progress. False at the exact time of departure or arrival. */
export const isJourneyActive = (from: string, to: string): boolean =>
  moment().isBetween(moment(from), moment(to), undefined, '()');
