import { getTripEnd } from './tripTimes';

const at = (time: string) => `2026-03-05T${time}:00+01:00`;
const leg = (planned: string, expected?: string, departure = '09:00') => ({
  departureScheduled: at(departure),
  arrivalScheduled: at(planned),
  ...(expected && { arrivalRealTime: at(expected) }),
});

test.each([
  ['a train an hour late', '12:15', [leg('11:15', '12:15')], '12:15'],
  ['a train that is early', '11:10', [leg('11:15', '11:10')], '11:15'],
  ['a late train before a walk that tells no live times', '11:15', [leg('11:05', '12:05'), leg('11:15')], '12:05'],
  ['a late train whose connection waits for nobody', '11:15', [leg('10:15', '10:45'), leg('11:15', '11:15')], '11:15'],
  ['a journey whose last leg could not be read', '11:15', [leg('09:15')], '11:15'],
  ['a journey beyond what the ticket is for', '12:40', [leg('11:15'), leg('12:40')], '11:15'],
  ['a journey without legs', '12:15', [], '11:15'],
  ['times that are none', 'soon', [leg('later', 'never')], '11:15'],
])('the end of a ticket for %s', (_, arrival, legs, expected) => {
  const itinerary = { arrivalTime: at(arrival), legs };
  expect(getTripEnd({ latestValidTo: at('11:15'), itinerary }).valueOf()).toBe(Date.parse(at(expected)));
});

test('a ticket for a cancelled train stays valid longer, for a later train', () => {
  const cancelled = { ...leg('11:15', '11:15'), cancellationStatus: 'FULLY_CANCELLED' as const };
  const itinerary = { arrivalTime: at('11:15'), legs: [cancelled] };
  const getEnd = (latestValidTo: string) => getTripEnd({ latestValidTo: at(latestValidTo), itinerary }).valueOf();
  expect(['11:15', '23:59'].map(getEnd)).toEqual(['17:15', '23:59'].map((end) => Date.parse(at(end))));
});

test('each of two tickets for one journey lasts until its own train arrives', () => {
  const legs = [leg('10:15', '10:25'), leg('11:15', '12:15', '10:30')];
  const ends = ['10:15', '11:15'].map((end) =>
    getTripEnd({ latestValidTo: at(end), itinerary: { arrivalTime: at('12:15'), legs } }).valueOf(),
  );
  expect(ends).toEqual(['10:25', '12:15'].map((end) => Date.parse(at(end))));
});

test('a late train doesn’t extend a day ticket; a ticket without a journey ends as stated', () => {
  const itinerary = { arrivalTime: at('12:15'), legs: [leg('11:15', '12:15')] };
  expect(getTripEnd({ latestValidTo: at('23:59'), itinerary }).valueOf()).toBe(Date.parse(at('23:59')));
  expect(getTripEnd({ latestValidTo: at('23:59') }).valueOf()).toBe(Date.parse(at('23:59')));
});
