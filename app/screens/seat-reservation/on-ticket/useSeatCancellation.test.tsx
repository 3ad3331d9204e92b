import { act, screen } from '@testing-library/react-native';
import { Alert } from '../../../components/dialogs/Alert';
import * as alerts from '../../../components/dialogs/useAlertState';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { journeyReservation } from '../../../testing/seatReservations';
import { settle } from '../../../testing/settle';
import { useSeatCancellation } from './useSeatCancellation';

let cancelLeg: (journeyReservationId: number, legIdentifier: string) => Promise<void>;
function Ticket() {
  cancelLeg = useSeatCancellation('900300', []).handleCancelReservationForLeg;
  return <Alert />;
}

beforeEach(() => setUserId('42'));
afterEach(clearUserId);

test.each([
  ['cancelled', [], false],
  ['still there', [journeyReservation(7, '2026-03-05T14:00:00')], true],
])('after a lost answer, looks up whether an unlisted seat is %s', async (_name, journeyReservations, isTold) => {
  fakeNetwork(({ method }) => (method === 'GET' ? jsonResponse({ data: { journeyReservations } }) : networkFailure()));
  await renderWithApp(<Ticket />);
  await act(async () => {
    await cancelLeg(7, 'train 14:00');
    await settle();
  });
  expect(screen.queryByText('Vi fikk ikke avbestilt') !== null).toBe(isTold);
});

test('asks a traveller whose login has ended to log in', async () => {
  appStore.set(endedLoginAtom, '42');
  fakeNetwork(() => jsonResponse({}, 401));
  const showAlert = jest.spyOn(alerts, 'showAlert').mockReturnValue();
  await renderWithApp(<Ticket />);
  await act(() => cancelLeg(7, 'train 14:00'));
  expect(showAlert.mock.calls).toEqual([
    [{ title: 'Du er logget ut', defaultText: 'Logg inn for å avbestille setet.' }],
  ]);
  appStore.set(endedLoginAtom, null);
});
