import { act, renderHook } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { AppState } from 'react-native';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { TripDecoder } from '../../../travel/trips/tripDecoders';
import { useLiveTrip } from './useLiveTrip';

const tripAt = (departure: moment.Moment, numberOfPassengers = 1) =>
  boughtTrip({
    earliestValidFrom: departure.toISOString(),
    latestValidTo: departure.clone().add(1, 'hour').toISOString(),
    numberOfPassengers,
  });

function decode(trip: object): ItineraryTrip {
  const decoded = TripDecoder.decode(trip);
  if (!decoded.isOk) throw new Error(decoded.error);
  return decoded.value as ItineraryTrip;
}

async function open(departure = moment(), seats = 1) {
  const network = fakeNetwork();
  const pending: ((response: Response | Promise<Response>) => void)[] = [];
  network.answer = () => new Promise((resolve) => pending.push(resolve));
  const initialProps = decode(tripAt(departure, seats));
  const { result, rerender } = await renderHook(useLiveTrip, { initialProps });
  await act(settle);
  return {
    pending,
    requests: network.requests,
    list: async (more: object) => {
      await rerender(decode({ ...tripAt(departure, seats), ...more }));
      await act(settle);
    },
    shown: () => [result.current.trip.numberOfPassengers, result.current.isRefreshing],
    pull: async () => {
      await act(async () => result.current.refresh());
      await act(settle);
    },
    answer: async (index: number, response: Response | Promise<Response>) => {
      pending[index]?.(response);
      await act(settle);
    },
  };
}

beforeEach(() => void setUserId('42'));

test('keeps the newest successful answer when others fail or come late', async () => {
  const { requests, shown, pull, answer } = await open();
  expect(requests.map(({ url }) => new URL(url).pathname + new URL(url).search)).toEqual([
    '/user/users/42/trips/ABC-123-DEF?itineraryId=i1&includeRealTime=true',
  ]);
  expect(shown()).toEqual([1, false]);
  await answer(0, jsonResponse(tripAt(moment(), 2)));
  expect(shown()).toEqual([2, false]);

  await pull();
  expect(shown()).toEqual([2, true]);
  await answer(1, jsonResponse({ message: 'Nei' }, 400));
  expect(shown()).toEqual([2, false]);

  await pull();
  await pull();
  await answer(3, jsonResponse(tripAt(moment(), 4)));
  await answer(2, jsonResponse(tripAt(moment(), 3)));
  expect(shown()).toEqual([4, false]);
});

test('without a network, shows the trip as last seen, unless the list is newer', async () => {
  const departure = moment();
  const { answer } = await open(departure);
  await answer(0, jsonResponse(tripAt(departure, 2)));
  for (const [listed, expected] of [
    [1, 2],
    [3, 3],
  ]) {
    const again = await open(departure, listed);
    await again.answer(0, Promise.reject(new TypeError('Network request failed')));
    expect(again.shown()).toEqual([expected, false]);
  }
});

test('follows the list of tickets when the trip was changed on the web', async () => {
  const [nextWeek, soon] = [moment().add(1, 'week'), moment()];
  const later = await open(nextWeek);
  await later.pull();
  await later.answer(0, jsonResponse(tripAt(nextWeek)));
  await later.list(tripAt(nextWeek, 2));
  expect(later.shown()).toEqual([2, false]);

  const near = await open(soon);
  await near.answer(0, jsonResponse(tripAt(soon, 3)));
  await near.list(tripAt(soon)); // the lists reload without a change
  expect(near.requests).toHaveLength(1);
  await near.list(tripAt(soon, 2));
  expect(near.shown()).toEqual([3, false]);
  await near.answer(1, jsonResponse(tripAt(soon, 4)));
  expect(near.shown()).toEqual([4, false]);

  const { itinerary } = boughtTrip();
  await near.list({ ...tripAt(soon, 5), itinerary: { ...itinerary, id: 'i2' } });
  expect(near.shown()).toEqual([5, false]);
  expect(near.requests.map(({ url }) => new URL(url).searchParams.get('itineraryId'))).toEqual(['i1', 'i1', 'i2']);
});

test('asks for the times again on return to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const { requests } = await open();
  for (const currentState of ['background', 'active'] as const) {
    await act(async () => {
      const now = Date.now();
      jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
      Object.assign(AppState, { currentState });
      for (const [, listener] of listen.mock.calls) listener(currentState);
    });
  }
  expect(requests).toHaveLength(2);
});

test.each([
  ['the train of just after midnight', '23:50', '2026-12-23T00:11'],
  ['a train of before midnight that runs late', '00:40', '2026-12-21T23:00'],
])('asks for live times for %s', async (_, clock, departure) => {
  jest.spyOn(Date, 'now').mockReturnValue(moment.tz(`2026-12-22T${clock}`, 'Europe/Oslo').valueOf());
  const { requests } = await open(moment.tz(departure, 'Europe/Oslo'));
  expect(requests.map(({ url }) => new URL(url).searchParams.get('includeRealTime'))).toEqual(['true']);
});

test('loads a trip on another day only on request, without live times', async () => {
  const { requests, pull } = await open(moment().add(3, 'days'));
  expect(requests).toEqual([]);
  await pull();
  expect(requests.map(({ url }) => new URL(url).searchParams.get('includeRealTime'))).toEqual(['false']);
});

test('shows a change of a later trip as soon as the list contains the change', async () => {
  const { shown, list, pull, answer } = await open(moment().add(3, 'days'));
  await pull();
  await answer(0, jsonResponse(tripAt(moment().add(3, 'days'), 2)));
  await list({ isStepfare: true });
  expect(shown()).toEqual([2, false]);
  await list({ numberOfPassengers: 3 });
  expect(shown()).toEqual([3, false]);
});

test('asks for live times right away if the train leaves soon', async () => {
  const { requests, shown, list, answer } = await open();
  await answer(0, jsonResponse(tripAt(moment(), 2)));
  await list({ numberOfPassengers: 3 });
  expect([requests.length, shown()]).toEqual([2, [2, false]]);
  await answer(1, jsonResponse(tripAt(moment(), 4)));
  expect([requests.length, shown()]).toEqual([2, [4, false]]);
});

test('keeps the trip and requests nothing when signed out', async () => {
  clearUserId();
  const { requests, shown } = await open();
  expect(requests).toEqual([]);
  expect(shown()).toEqual([1, false]);
});
