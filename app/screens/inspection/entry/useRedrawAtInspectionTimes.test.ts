import { act, renderHook } from '@testing-library/react-native';
import moment, { type Moment } from 'moment-timezone';
import { followServerClock } from '../../../core/http/serverClock';
import { useRedrawAtInspectionTimes } from './useRedrawAtInspectionTimes';

const mockTrips = [{ earliestValidFrom: '2026-03-31T14:00:00+02:00', latestValidTo: '2026-03-31T16:00:00+02:00' }];

jest.mock('../../../travel/trips/trips-state/activeTrips', () => ({
  useActiveTrips: () => ({ state: 'hasValue', contents: { trips: mockTrips, tickets: [], contracts: [] } }),
}));

test.each([
  ['its day begins', '2026-03-31T00:00:00+02:00', 0],
  ['it begins in an hour', '2026-03-31T13:00:00+02:00', 0],
  ['it begins in an hour, though the phone’s clock is behind', '2026-03-31T13:00:00+02:00', 2],
  ['it ended half an hour ago', '2026-03-31T16:30:00+02:00', 0],
])('redraws an open screen when the time to show a ticket begins or ends: %s', async (_when, time, hoursBehind) => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: moment('2026-03-01T12:00:00+01:00').toDate() });
  const tell = (date: Moment) =>
    followServerClock(new Response(null, { headers: { date: date.toDate().toUTCString() } }));
  tell(moment().add(hoursBehind, 'hours'));
  const change = moment(time).subtract(hoursBehind, 'hours').valueOf();
  let drawnAt = 0;
  await renderHook(() => {
    useRedrawAtInspectionTimes();
    drawnAt = Date.now();
  });
  await act(() => jest.advanceTimersByTimeAsync(change - Date.now() - 1));
  expect(drawnAt).toBeLessThan(change);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(drawnAt).toBeGreaterThanOrEqual(change);
  tell(moment(Date.now()));
  jest.useRealTimers();
});
