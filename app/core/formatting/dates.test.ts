import moment from 'moment-timezone';
import { setLanguage } from '../texts/currentLanguage';
import { formatServerDate } from './backendDateFormats';
import { calendarDateDisplayFormat, DateFormat, getFormatString, getFormattedDate } from './DateFormat';
import { decorateDays, getDayOrFormattedDate, getTimeUntilDepartureText, isWeekend } from './days';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
// A Tuesday, half an hour before midnight in Oslo.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-22T22:30:00Z') });
  setLanguage('no');
});
afterEach(() => void jest.useRealTimers());

const PATTERNS = {
  Date: ['D. MMMM', 'D MMMM', 'D MMMM'],
  DateShortMonth: ['D. MMM', 'D MMM.', 'D MMM.'],
  DateTime: ['D. MMMM, [kl.] HH:mm', 'D MMMM, [kl.] HH:mm', 'D MMMM, HH:mm'],
  DateTimeShortMonth: ['D. MMM, [kl.] HH:mm', 'D MMM., [kl.] HH:mm', 'D MMM., HH:mm'],
  DateMonthYearTime: ['D. MMMM YYYY, [kl.] HH:mm', 'D MMMM YYYY, [kl.] HH:mm', 'D MMMM YYYY, HH:mm'],
  DateMonthYear: ['D. MMMM YYYY', 'D MMMM YYYY', 'D MMMM YYYY'],
  DateTimeForDatePicker: ['D. MMM, HH:mm', 'D MMM., HH:mm', 'D MMM., HH:mm'],
  WeekdayDateTimeForTables: ['dddd D. MMM [kl.] HH:mm', 'dddd D MMM. [kl.] HH:mm', 'dddd D MMM. HH:mm'],
  WeekdayDateTime: ['dddd, D. MMMM, [kl.] HH:mm', 'dddd, D MMMM, [kl.] HH:mm', 'dddd, D MMMM, HH:mm'],
  WeekdayDateShortMonthYear: ['dddd D. MMM YYYY', 'dddd D MMM. YYYY', 'dddd D MMM. YYYY'],
  WeekdayDateMonthYearTime: [
    ...['dddd D. MMMM YYYY, [kl.] HH:mm', 'dddd D MMMM YYYY, [kl.] HH:mm', 'dddd D MMMM YYYY, HH:mm'],
  ],
  WeekdayDate: ['dddd, D. MMM', 'dddd, D MMM.', 'dddd, D MMM.'],
  TimeWithLanguagePrefix: ['[kl.] HH:mm', '[kl.] HH:mm', 'HH:mm'],
  Time: ['HH:mm', 'HH:mm', 'HH:mm'],
};

test('each format has its pattern in each language', () => {
  const ofLanguage = (language: 'no' | 'sv' | 'en') => {
    setLanguage(language);
    return Object.values(DateFormat).map(getFormatString);
  };
  const [no, sv, en] = [ofLanguage('no'), ofLanguage('sv'), ofLanguage('en')];
  expect(Object.fromEntries(Object.keys(DateFormat).map((name, i) => [name, [no[i], sv[i], en[i]]]))).toEqual(PATTERNS);
});

test.each([
  ['no', 'tirsdag, 22. desember, kl.\u00A023:30', 'I dag'],
  ['sv', 'tisdag, 22 december, kl.\u00A023:30', 'Idag'],
  ['en', 'Tuesday, 22 December, 23:30', 'Today'],
] as const)('writes dates in %s: %s', (language, text, today) => {
  setLanguage(language);
  expect(getFormattedDate(moment(), DateFormat.WeekdayDateTime)).toBe(text);
  expect(moment().calendar(calendarDateDisplayFormat())).toBe(today);
});

test.each([
  ['2026-12-21T12:00', 'I går', 'Nå'],
  ['2026-12-22T22:00', 'I dag', 'Nå'],
  ['2026-12-22T23:45', 'I dag', 'I dag'],
  ['2026-12-23T00:10', 'I morgen', 'I morgen'],
  ['2026-12-24T00:10', '24. desember', 'Om 2 dager'],
])('shows %s as "%s", and a departure then as "%s"', (time, day, badge) => {
  expect(getDayOrFormattedDate(moment(time))).toBe(day);
  expect(getTimeUntilDepartureText(moment(time))).toBe(badge);
});

test('the calendar strip holds whole weeks from the current one on, also when summer time begins', () => {
  const days = decorateDays(moment('2026-12-24T15:00'), moment('2026-12-23T18:00'), moment('2027-03-29T00:00'));
  const on = (date: string) => days.find((day) => day.date.format('YYYY-MM-DD') === date);
  expect([days[0]?.date.format(), days.at(-1)?.date.format()]).toEqual([
    '2026-12-21T00:00:00+01:00',
    '2027-04-04T00:00:00+02:00',
  ]);
  expect(days).toHaveLength(15 * 7);
  expect(['2026-12-22', '2026-12-23', '2027-03-29', '2027-03-30'].map((date) => on(date)?.bookable)).toEqual([
    ...[false, true, true, false],
  ]);
  expect(days.filter(({ active }) => active).map(({ date }) => date.date())).toEqual([24]);
  expect(days.slice(0, 7).map(({ date }) => isWeekend(date))).toEqual([false, false, false, false, false, true, true]);
  expect(decorateDays(moment(), moment(), moment('2026-12-20'))).toEqual([]);
});

test.each([
  ['2026-12-22T10:30:00Z', '2026-12-22T11:30:00'],
  ['2026-10-24T23:59:59Z', '2026-10-25T01:59:59'],
  // The two hours of one name.
  ['2026-10-25T00:30:00Z', '2026-10-25T02:30:00+02:00'],
  ['2026-10-25T01:30:00Z', '2026-10-25T02:30:00+01:00'],
  ['2026-10-25T02:00:00Z', '2026-10-25T03:00:00'],
])('%s is sent as %s, also from abroad', (time, expected) => {
  expect([moment(time), moment(time).tz('Asia/Tokyo')].map(formatServerDate)).toEqual([expected, expected]);
});
