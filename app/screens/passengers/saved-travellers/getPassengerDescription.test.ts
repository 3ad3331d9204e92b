/*
 * Checks the description against a fixed clock, since the ages depend on today's date.
 */
import { getPassengerDescription } from './getPassengerDescription';

// Months count from 0, so this is noon on 22 December 2026. A birthday on that day counts already,
// one on the next day doesn't: 36 against 35.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 11, 22, 12) }));
afterAll(() => jest.useRealTimers());

const born = (birthdate: string) => getPassengerDescription({ id: '1', categories: [], birthdate });

test('describes a traveller by category and age, as far as known', () => {
  const student = { id: '1', categories: [{ type: 'student' as const }] };
  expect(getPassengerDescription({ ...student, birthdate: '2001-12-22' })).toBe('Student,  25 år');
  expect(getPassengerDescription(student)).toBe('Student');
  expect(getPassengerDescription({ id: '1', categories: [] })).toBe('');
});

test('counts the age by birthdays, regardless of leap years', () => {
  expect(born('1990-01-01')).toBe('36 år');
  expect(born('1990-12-22')).toBe('36 år');
  expect(born('1990-12-23')).toBe('35 år');
  expect(born('2025-12-23')).toBe('0 år');
});
