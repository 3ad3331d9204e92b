import { act, renderHook } from '@testing-library/react-native';
import { useStartTicketNow } from './useStartTicketNow';

let mockRemoteState = 'hasValue';
jest.mock('../trips-state/activeTrips', () => ({
  useActiveTripsRemoteState: () => mockRemoteState,
  useForceReloadActiveTripsRemotely: () => () => {
    mockRemoteState = 'loading';
  },
}));

const planned = { earliestValidFrom: '2026-12-24T18:00:00Z' };
const started = { earliestValidFrom: '2026-12-22T10:00:04Z' };

test.each([
  ['stays busy with a ticket that was started, until that holds', 'hasValue', started, true],
  ['comes back when the trips can’t be loaded', 'hasError', planned, false],
])('the button %s', async (_name, remoteState, trip, expected) => {
  const { result, rerender } = await renderHook(useStartTicketNow, { initialProps: planned });
  await act(async () => result.current.onStartTicketValidity());
  expect(result.current.isLoadingTicket).toBe(true);
  mockRemoteState = remoteState;
  await rerender(trip);
  expect(result.current.isLoadingTicket).toBe(expected);
});
