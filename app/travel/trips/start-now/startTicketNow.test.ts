import { act, renderHook } from '@testing-library/react-native';
import * as alerts from '../../../components/dialogs/useAlertState';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { startTicketNowAction } from './startTicketNowAction';
import { useStartTicketNow } from './useStartTicketNow';

let mockRemoteState = 'hasValue';
jest.mock('../trips-state/activeTrips', () => ({
  ...jest.requireActual('../trips-state/activeTrips'),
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

test.each([
  ['a success', () => jsonResponse({}), 1, 0],
  ['a failure', networkFailure, 0, 1],
])('reports %s when starting a received ticket', async (_name, answer, started, alerted) => {
  fakeNetwork(answer);
  const showAlert = jest.spyOn(alerts, 'showAlert').mockClear();
  const [onStarted, setIsBusy] = [jest.fn(), jest.fn()];
  const trip = { ...planned, externalReferences: [{ id: 'E1', source: undefined }] };
  await startTicketNowAction(trip, setIsBusy, onStarted);
  expect([onStarted, showAlert].map(({ mock }) => mock.calls.length)).toEqual([started, alerted]);
  expect(setIsBusy.mock.calls).toEqual([[true], [false]]);
});

test('asks the traveller to log in if the login has ended', async () => {
  appStore.set(endedLoginAtom, '42');
  fakeNetwork(() => jsonResponse({ message: 'Sign in first' }, 401));
  const showAlert = jest.spyOn(alerts, 'showAlert').mockClear();
  await startTicketNowAction(
    { ...planned, externalReferences: [{ id: 'E1', source: undefined }] },
    jest.fn(),
    jest.fn(),
  );
  expect(showAlert.mock.calls).toEqual([
    [{ title: 'Du er logget ut', defaultText: 'Logg inn for å starte billetten.' }],
  ]);
  appStore.set(endedLoginAtom, null);
});
