import moment from 'moment-timezone';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { shouldShowTaxiItineraryBasedOnSearch } from './shouldShowTaxiItineraryBasedOnSearch';

const leaving = (departure: string) => ({ departure, legs: [] }) as unknown as ItineraryV2;

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-12-22T22:50:00Z') });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['03:30', '04:45', true, true],
  ['03:30', '04:45', false, false],
  ['03:30', '04:30', true, false],
  ['04:00', '03:10', true, false],
  ['06:00', '09:00', true, false],
])('decides on a taxi: search at %s, first journey at %s, offer: %s', (time, departure, showTaxiPitch, isShown) => {
  const searchTime = { type: 'departAfter', datetime: moment(`2026-12-22T${time}`) } as const;
  const entries = [{ itinerary: leaving(`2026-12-22T${departure}:00+01:00`) }];
  const taxi = { type: 'success', body: { showTaxiPitch } } as const;
  expect(shouldShowTaxiItineraryBasedOnSearch(entries, { searchTime }, taxi)).toBe(isShown);
});
