import moment from 'moment-timezone';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { homeMenuTexts } from '../../../travel/trips/timeRemainingTexts';

const MOST_DAYS = 30;

/** The remaining time in days, hours or minutes. */
export function getStepfareTimeRemainingText({ endDate }: Pick<StepfarePeriod, 'endDate'>): string {
  const minutes = moment(endDate).diff(moment(), 'minutes');
  // Calculated from minutes, because a calendar day is longer or shorter when the clocks change.
  const [days, hours] = [Math.floor(minutes / (24 * 60)), Math.floor(minutes / 60)];
  if (days >= 1) return homeMenuTexts('days_remaining')(Math.min(days, MOST_DAYS));
  if (hours >= 1) return homeMenuTexts('hours_remaining')(hours);
  if (minutes >= 1) return homeMenuTexts('minutes_remaining')(minutes);
  return homeMenuTexts('days_remaining')(0);
}
