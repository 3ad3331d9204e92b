import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { getStepfareTimeRemainingText } from '../cards/getStepfareTimeRemainingText';
import { getHighestLevelTrip, getLabelWidths, getNextLevelText } from './stepfareLevels';

const period = createStepfarePeriod();
const levels = period.discountDetails.discountLevels;

test.each([
  ['in Norway, where only what is travelled counts', 3, 2, false, '2 reiser igjen til 10 %'],
  ['in Sweden, where all that is bought counts', 3, 2, true, '5 reiser igjen til 20 %'],
  ['just before a level, which the next trip gets', 5, 0, false, '5 reiser igjen til 20 %'],
  ['after the first purchase', 0, 1, false, '5 reiser igjen til 10 %'],
  ['at the highest level', 20, 0, false, undefined],
])('shows how many trips are left to the next discount %s', (_, counted, upcoming, isSweden, text) => {
  expect(getNextLevelText(period, counted, upcoming, isSweden)).toBe(text);
});

test('shows the full discount once trips are free', () => {
  const free = { percentageLevel: 100, prerequisiteNumberOfTrips: 15 };
  const discountDetails = { currentPercentageLevel: 100, discountLevels: [...levels, free] };
  expect(getNextLevelText({ ...period, discountDetails }, 15, 0, false)).toBe('Opptjent rabatt: 100 %');
});

test('sizes the bar’s labels by the trips of each level', () => {
  expect(getLabelWidths(levels)).toEqual([25, 25, 50]);
  expect([getHighestLevelTrip(levels), getHighestLevelTrip([])]).toEqual([21, 21]);
});

test.each([
  [45 * 24 * 60, '30 dager igjen'],
  [90, '1 time igjen'],
  [1.5, '1 minutt igjen'],
  [-1, '0 dager igjen'],
])('shows the time left %s minutes before the end', (minutes, text) => {
  jest.useFakeTimers({ now: new Date('2026-03-05T12:25:00Z') });
  const endDate = new Date(Date.now() + minutes * 60_000).toISOString();
  expect(getStepfareTimeRemainingText({ endDate })).toBe(text);
  jest.useRealTimers();
});

test('counts the hours left correctly when the clocks change', () => {
  jest.useFakeTimers({ now: new Date('2026-03-28T12:00:00+01:00') });
  expect(getStepfareTimeRemainingText({ endDate: '2026-03-29T12:10:00+02:00' })).toBe('23 timer igjen');
  jest.useRealTimers();
});
