import { act, renderHook } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { followServerClock } from '../../core/http/serverClock';
import { useStateUpdateOnActivation } from './useStateUpdateOnActivation';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const MINUTES = 60_000;

test.each([
  ['in 11 hours and 59 minutes', 719, false, [[true]]],
  ['in 12 hours and a minute', 721, false, []],
  ['a minute ago', -1, false, []],
  ['in a minute, but is cancelled', 1, true, []],
])('whether to report the start of a ticket that begins %s', async (_name, minutes, isCancelled, expected) => {
  const tell = jest.fn();
  const trip = {
    earliestValidFrom: moment().add(minutes, 'minutes').toISOString(),
    latestValidTo: moment().add(30, 'days').toISOString(),
  };
  await renderHook(() => useStateUpdateOnActivation(trip, tell, isCancelled));
  await act(() => jest.advanceTimersByTime(722 * MINUTES));
  expect(tell.mock.calls).toEqual(expected);
});

test('reports the start of a ticket first loaded 20 hours ahead and again later', async () => {
  const tell = jest.fn();
  const trip = {
    earliestValidFrom: moment().add(20, 'hours').toISOString(),
    latestValidTo: moment().add(30, 'days').toISOString(),
  };
  const { rerender } = await renderHook((shown: typeof trip) => useStateUpdateOnActivation(shown, tell), {
    initialProps: trip,
  });
  await act(() => jest.advanceTimersByTime(600 * MINUTES));
  await rerender({ ...trip });
  await act(() => jest.advanceTimersByTime(601 * MINUTES));
  expect(tell.mock.calls).toEqual([[true]]);
});

test('reports a ticket’s start on time if the phone’s clock turns out to be two hours behind', async () => {
  const tell = jest.fn();
  const hear = (time: moment.Moment) =>
    act(async () => followServerClock(new Response(null, { headers: { date: time.toDate().toUTCString() } })));
  const trip = {
    earliestValidFrom: moment().add(3, 'hours').toISOString(),
    latestValidTo: moment().add(30, 'days').toISOString(),
  };
  await renderHook(() => useStateUpdateOnActivation(trip, tell));
  await hear(moment().add(2, 'hours'));
  await act(() => jest.advanceTimersByTime(61 * MINUTES));
  expect(tell.mock.calls).toEqual([[true]]);
  await hear(moment(Date.now()));
});
