import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { getCompletedTaxiTrips } from './taxiTripLists';

const trip = { tripId: '1', from: 'A', to: 'B', status: 'FINISHED', requestedPickupTime: '2026-12-22T12:00:00+01:00' };

test('keeps the traveller’s last list if the taxi service fails or doesn’t answer', async () => {
  jest.useFakeTimers();
  const silence = () => new Promise<Response>(() => {});
  const answers = [() => jsonResponse({ trips: [trip, { tripId: 2 }] }), networkFailure, silence, networkFailure];
  fakeNetwork(() => (answers.shift() ?? networkFailure)());
  expect(await getCompletedTaxiTrips('kari')).toEqual([trip]);
  expect(await getCompletedTaxiTrips('kari')).toEqual([trip]);
  const answer = getCompletedTaxiTrips('kari');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await answer).toEqual([trip]);
  expect(await getCompletedTaxiTrips('sven')).toEqual([]);
});
