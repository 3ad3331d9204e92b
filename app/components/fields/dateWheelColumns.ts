import moment, { type Moment } from 'moment-timezone';
import { isUsingNorwegianLanguage } from '../../core/texts/currentLanguage';
import type { DatePickerProps } from './DatePickerProps';

/** One column: its texts from top to bottom, the chosen index, and the date for any other choice. */
export interface DateWheelColumn {
  unit: 'day' | 'date' | 'month' | 'year' | 'hour' | 'minute';
  options: readonly string[];
  selected: number;
  getDate: (index: number) => Date;
}

type WheelRange = Omit<DatePickerProps, 'onChange'>;

/** Range of the wheel if none is given. */
const DAYS = 365;
const YEARS = 100;

/** The wheel's columns, in the app's time zone and language. */
export function getDateWheelColumns(range: WheelRange): DateWheelColumn[] {
  const date = getWithinRange(moment(range.date), range);
  const settle = (changed: Moment) => getWithinRange(changed, range).toDate();
  if (range.mode === 'time') return getTimeColumns(date, range, settle);
  if (range.mode === 'date') return getDateColumns(date, range, settle);
  return [getDayColumn(date, range, settle), ...getTimeColumns(date, range, settle)];
}

function getWithinRange(date: Moment, { minimumDate, maximumDate }: WheelRange): Moment {
  if (minimumDate && date.isBefore(minimumDate)) return moment(minimumDate);
  return maximumDate && date.isAfter(maximumDate) ? moment(maximumDate) : date;
}

type Settle = (date: Moment) => Date;

function getDayColumn(date: Moment, { minimumDate, maximumDate }: WheelRange, settle: Settle): DateWheelColumn {
  const today = moment().startOf('day');
  const first = minimumDate ? moment(minimumDate).startOf('day') : today.clone().subtract(DAYS, 'days');
  const last = maximumDate ? moment(maximumDate).startOf('day') : today.clone().add(DAYS, 'days');
  const getDay = (index: number) => first.clone().add(index, 'days');
  const count = countDays(first, last) + 1;
  const format = isUsingNorwegianLanguage() ? 'ddd D. MMM' : 'ddd D MMM';
  return {
    unit: 'day',
    options: Array.from({ length: Math.max(1, count) }, (_, index) => getDay(index).format(format)),
    selected: countDays(first, date.clone().startOf('day')),
    getDate: (index) => settle(getDay(index).set({ hour: date.hour(), minute: date.minute() })),
  };
}

/** Whole days. Days on which the clocks change count as one day as well. */
const countDays = (from: Moment, to: Moment) => Math.round(to.diff(from, 'days', true));

function getDateColumns(date: Moment, { minimumDate, maximumDate }: WheelRange, settle: Settle): DateWheelColumn[] {
  const firstYear = minimumDate ? moment(minimumDate).year() : date.year() - YEARS;
  const lastYear = maximumDate ? moment(maximumDate).year() : moment().year() + YEARS;
  return [
    {
      unit: 'date',
      options: Array.from({ length: date.daysInMonth() }, (_, index) => `${index + 1}`),
      selected: date.date() - 1,
      getDate: (index) => settle(date.clone().date(index + 1)),
    },
    {
      unit: 'month',
      options: moment.months(),
      selected: date.month(),
      getDate: (index) => settle(date.clone().month(index)),
    },
    {
      unit: 'year',
      options: Array.from({ length: lastYear - firstYear + 1 }, (_, index) => `${firstYear + index}`),
      selected: date.year() - firstYear,
      getDate: (index) => settle(date.clone().year(firstYear + index)),
    },
  ];
}

function getTimeColumns(date: Moment, { minuteInterval = 1 }: WheelRange, settle: Settle): DateWheelColumn[] {
  const getNumbers = (count: number, step: number) =>
    Array.from({ length: count }, (_, index) => `${index * step}`.padStart(2, '0'));
  return [
    {
      unit: 'hour',
      options: getNumbers(24, 1),
      selected: date.hour(),
      getDate: (index) => settle(date.clone().hour(index)),
    },
    {
      unit: 'minute',
      options: getNumbers(60 / minuteInterval, minuteInterval),
      selected: Math.floor(date.minute() / minuteInterval),
      getDate: (index) => settle(date.clone().minute(index * minuteInterval)),
    },
  ];
}
