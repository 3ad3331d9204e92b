import moment from 'moment-timezone';

/** Whether something is under way; neither at its very departure nor at its very arrival. */
export const isJourneyActive = (from: string, to: string): boolean =>
  moment().isBetween(moment(from), moment(to), undefined, '()');
