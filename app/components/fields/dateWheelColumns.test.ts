import moment from 'moment-timezone';
import { setLanguage } from '../../core/texts/currentLanguage';
import { Language } from '../../core/texts/Language';
import { getDateWheelColumns } from './dateWheelColumns';

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage(Language.Norwegian);
});
afterAll(() => moment.tz.setDefault());

const at = (time: string) => moment(time).toDate();
const write = (date: Date | undefined) => moment(date).format('YYYY-MM-DD HH:mm');
const getShown = (columns: ReturnType<typeof getDateWheelColumns>) =>
  columns.map(({ options, selected }) => options[selected]);

test('a wheel for date and time stays within its range when summer time ends', () => {
  const columns = getDateWheelColumns({
    mode: 'datetime',
    date: at('2026-10-24T10:15'),
    minimumDate: at('2026-10-24T10:15'),
    maximumDate: at('2026-10-27T09:00'),
  });
  const [day, hour] = columns;
  expect(day?.options).toEqual(['lø. 24. okt.', 'sø. 25. okt.', 'ma. 26. okt.', 'ti. 27. okt.']);
  expect(getShown(columns)).toEqual(['lø. 24. okt.', '10', '15']);
  expect(write(day?.getDate(2))).toBe('2026-10-26 10:15');
  expect(write(day?.getDate(3))).toBe('2026-10-27 09:00');
  expect(write(hour?.getDate(7))).toBe('2026-10-24 10:15');
});

test('a wheel for dates knows the length of months', () => {
  const columns = getDateWheelColumns({ mode: 'date', date: at('2024-02-29'), minimumDate: at('1900-01-01') });
  const [date, month, year] = columns;
  expect(getShown(columns)).toEqual(['29', 'februar', '2024']);
  expect(date?.options).toHaveLength(29);
  expect(write(month?.getDate(0))).toBe('2024-01-29 00:00');
  expect(write(year?.getDate(123))).toBe('2023-02-28 00:00');
});

test('a wheel for times steps by its interval', () => {
  const columns = getDateWheelColumns({ mode: 'time', date: at('2026-12-22T08:17'), minuteInterval: 15 });
  expect(getShown(columns)).toEqual(['08', '15']);
  expect(write(columns[1]?.getDate(3))).toBe('2026-12-22 08:45');
});
