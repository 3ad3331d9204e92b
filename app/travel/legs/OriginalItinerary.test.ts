import { OriginalItineraryDecoder, OriginalLegDecoder } from './OriginalItinerary';

const duration = { days: 0, hours: 1, minutes: 0 };
const stop = { displayName: 'Oslo S', location: { latitude: 59.9, longitude: 10.7 } };
const leg = {
  mode: 'TRAIN',
  id: '1',
  departureScheduled: '2026-12-22T10:00:00',
  arrivalScheduled: '2026-12-22T11:00:00',
  duration,
  operator: { name: 'Tavo', id: '1' },
  authority: { id: '2' },
  line: { name: 'RE10', colour: 'green', textColour: 'white' },
  from: stop,
  to: stop,
};
const itinerary = {
  id: '1',
  departure: leg.departureScheduled,
  arrival: leg.arrivalScheduled,
  totalDuration: duration,
};

test('decodes the line and stops of a booked ride', () => {
  const result = OriginalItineraryDecoder.decode({ ...itinerary, legs: [leg] });
  expect(result).toMatchObject({
    value: { legs: [{ ...leg, subMode: 'NONE', from: { ...stop, externalReferences: [] } }] },
  });
});

test.each([
  ['WALK', 'WALK'],
  ['AIRPLANE', 'UNKNOWN'],
])('keeps only the basic data of a booked leg of mode %s', (mode, expected) => {
  const { id, departureScheduled, arrivalScheduled } = leg;
  const base = { id, departureScheduled, arrivalScheduled, duration, subMode: 'NONE', mode: expected };
  expect(OriginalLegDecoder.decode({ ...leg, mode })).toEqual({ isOk: true, value: base });
});

test('rejects an itinerary without legs or with a stop without a location', () => {
  const legs = [{ ...leg, to: { displayName: 'Hamar' } }];
  expect(OriginalItineraryDecoder.decode({ ...itinerary, legs }).isOk).toBe(false);
  expect(OriginalItineraryDecoder.decode({ ...itinerary, legs: [] })).toMatchObject({
    error: expect.stringContaining('List is empty'),
  });
});
