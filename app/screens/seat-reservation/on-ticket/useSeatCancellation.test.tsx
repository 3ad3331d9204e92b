import { act, screen } from '@testing-library/react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { clearUserId, setUserId } from '../../../core/session/userId';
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
])('a seat that the ticket didn’t know of yet, answer lost: it is %s', async (_name, journeyReservations, isTold) => {
  fakeNetwork(({ method }) => (method === 'GET' ? jsonResponse({ data: { journeyReservations } }) : networkFailure()));
  await renderWithApp(<Ticket />);
  await act(async () => {
    await cancelLeg(7, 'train 14:00');
    await settle();
  });
  expect(screen.queryByText('Vi fikk ikke avbestilt') !== null).toBe(isTold);
});
