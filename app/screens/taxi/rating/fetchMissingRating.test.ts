import moment from 'moment-timezone';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { storeTimestampOfLastTrip } from '../order/lastTaxiTrip';
import { fetchMissingRating } from './fetchMissingRating';

const trip = { includesUnratedTrip: true, tripRatingDetails: { tripId: '7', companyName: 'Bytaxi' } };

afterEach(() => jest.useRealTimers());

test.each([
  ['an answer at the start', 1000, '7'],
  ['one that comes when the traveller has long since opened something else', 30_000, undefined],
])('asks to rate the last ride only right after the app’s start: %s', async (_, delay, tripId) => {
  jest.useFakeTimers();
  await storeTimestampOfLastTrip(moment());
  fakeNetwork(() => new Promise((resolve) => setTimeout(() => resolve(jsonResponse(trip)), delay)));
  const asking = fetchMissingRating();
  await jest.advanceTimersByTimeAsync(delay);
  expect((await asking)?.tripId).toBe(tripId);
});
