import moment, { type MomentInput } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import type { StepfarePeriod } from '../../travel/period-discounts/stepfarePeriod';

export const dateIsBeforeStepfareActivation = ({ startDate }: StepfarePeriod, date: MomentInput): boolean =>
  moment.utc(date).isBefore(moment.utc(startDate));

export const todayIsBeforeStepfareActivation = (period: StepfarePeriod): boolean =>
  dateIsBeforeStepfareActivation(period, moment());

export const isStepfarePeriodExpiredAtDate = ({ endDate }: StepfarePeriod, date: MomentInput): boolean =>
  moment.utc(endDate).isSameOrBefore(moment.utc(date));

/** True within a day before the start, and after it. */
export const isStepfareStartDateToday = ({ startDate }: StepfarePeriod): boolean =>
  moment(startDate).diff(moment(), 'days', true) < 1;

export const getFormatedStepfareStartDateAndHour = ({ startDate }: StepfarePeriod): string =>
  getFormattedDate(moment(startDate), DateFormat.DateTimeShortMonth);

export const getFormattedStepfareStartHour = ({ startDate }: StepfarePeriod): string =>
  getFormattedDate(moment(startDate), DateFormat.TimeWithLanguagePrefix);
