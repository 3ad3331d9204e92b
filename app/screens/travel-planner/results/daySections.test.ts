import moment from 'moment-timezone';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { createSections } from './daySections';

const leaving = (departure: string) => ({ departure, legs: [] }) as unknown as ItineraryV2;

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-12-22T22:50:00Z') });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['only tomorrow', ['23T00:10', '23T01:10'], ['0 I dag', '1 I morgen 0 0']],
  ['today and tomorrow', ['22T23:55', '23T00:10'], ['0 I dag 0', '1 I morgen 1']],
  ['the latest first', ['23T00:10', '22T23:55'], ['0 I morgen 0', '1 I dag 1']],
  ['nothing', [], ['0 I dag']],
])('groups a list by day: %s', (_name, times, expected) => {
  const entries = times.map((time) => ({ itinerary: leaving(`2026-12-${time}:00+01:00`) }));
  const sections = createSections(entries, moment());
  expect(
    sections.map(({ index, title, data }) => [index, title, ...data.map((one) => one.sectionIndex)].join(' ')),
  ).toEqual(expected);
});
