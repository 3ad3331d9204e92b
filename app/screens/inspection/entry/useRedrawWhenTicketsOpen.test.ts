import { act, renderHook } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useRedrawWhenTicketsOpen } from './useRedrawWhenTicketsOpen';

const mockTrips = [{ earliestValidFrom: '2026-03-31T14:00:00+02:00' }];

jest.mock('../../../travel/trips/trips-state/activeTrips', () => ({
  useActiveTrips: () => ({ state: 'hasValue', contents: { trips: mockTrips, tickets: [], contracts: [] } }),
}));

test.each([
  ['its day begins', '2026-03-31T00:00:00+02:00'],
  ['it begins in an hour', '2026-03-31T13:00:00+02:00'],
])('a screen left open for weeks is drawn again when the ticket can be shown: %s', async (_when, time) => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: moment('2026-03-01T12:00:00+01:00').toDate() });
  const opening = moment(time).valueOf();
  let drawnAt = 0;
  await renderHook(() => {
    useRedrawWhenTicketsOpen();
    drawnAt = Date.now();
  });
  await act(() => jest.advanceTimersByTimeAsync(opening - Date.now() - 1));
  expect(drawnAt).toBeLessThan(opening);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(drawnAt).toBeGreaterThanOrEqual(opening);
  jest.useRealTimers();
});
