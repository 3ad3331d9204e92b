import type { Moment } from 'moment-timezone';
import { getLanguage } from '../texts/currentLanguage';
import type { Language } from '../texts/Language';
import { dateTexts } from './dateTexts';

export const DateFormat = {
  Date: 'Date',
  DateShortMonth: 'DateShortMonth',
  DateTime: 'DateTime',
  DateTimeShortMonth: 'DateTimeShortMonth',
  DateMonthYearTime: 'DateMonthYearTime',
  DateMonthYear: 'DateMonthYear',
  DateTimeForDatePicker: 'DateTimeForDatePicker',
  WeekdayDateTimeForTables: 'WeekdayDateTimeForTables',
  WeekdayDateTime: 'WeekdayDateTime',
  WeekdayDateShortMonthYear: 'WeekdayDateShortMonthYear',
  WeekdayDateMonthYearTime: 'WeekdayDateMonthYearTime',
  WeekdayDate: 'WeekdayDate',
  TimeWithLanguagePrefix: 'TimeWithLanguagePrefix',
  Time: 'Time',
} as const;

export type DateFormat = (typeof DateFormat)[keyof typeof DateFormat];

/** `D` is the day, `MMM` the short month, `at` the time with its prefix, each as usual in the language. */
const patterns: Record<DateFormat, string> = {
  Date: 'D MMMM',
  DateShortMonth: 'D MMM',
  DateTime: 'D MMMM, at',
  DateTimeShortMonth: 'D MMM, at',
  DateMonthYearTime: 'D MMMM YYYY, at',
  DateMonthYear: 'D MMMM YYYY',
  DateTimeForDatePicker: 'D MMM, HH:mm',
  WeekdayDateTimeForTables: 'dddd D MMM at',
  WeekdayDateTime: 'dddd, D MMMM, at',
  WeekdayDateShortMonthYear: 'dddd D MMM YYYY',
  WeekdayDateMonthYearTime: 'dddd D MMMM YYYY, at',
  WeekdayDate: 'dddd, D MMM',
  TimeWithLanguagePrefix: 'at',
  Time: 'HH:mm',
};

const pieces: Record<Language, Record<string, string>> = {
  no: { D: 'D.', MMM: 'MMM', at: '[kl.] HH:mm' },
  sv: { D: 'D', MMM: 'MMM.', at: '[kl.] HH:mm' },
  en: { D: 'D', MMM: 'MMM.', at: 'HH:mm' },
};

export const getFormatString = (format: DateFormat) =>
  patterns[format].replace(/\b(D|MMM|at)\b/g, (piece) => pieces[getLanguage()][piece] ?? piece);

/** Keeps "kl." and the time on one line. */
export const getFormattedDate = (date: Moment, format: DateFormat) =>
  date.format(getFormatString(format)).replace('kl. ', 'kl.\u00A0');

export function calendarDateDisplayFormat() {
  const otherDay = getFormatString(DateFormat.WeekdayDate);
  return {
    sameDay: dateTexts('today_format'),
    nextDay: dateTexts('tomorrow_format'),
    lastDay: dateTexts('yesterday_format'),
    nextWeek: otherDay,
    lastWeek: otherDay,
    sameElse: otherDay,
  };
}
