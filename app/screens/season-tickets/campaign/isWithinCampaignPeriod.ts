import moment, { type Moment } from 'moment-timezone';

export const CAMPAIGN_START_DATE = '2022-11-16T06:00:00';
export const CAMPAIGN_END_DATE = '2022-12-15T23:59:00';

/** Compares minutes and excludes both ends. */
export const isWithinCampaignPeriod = (time: Moment): boolean =>
  time.isBetween(moment(CAMPAIGN_START_DATE), moment(CAMPAIGN_END_DATE), 'minute', '()');
