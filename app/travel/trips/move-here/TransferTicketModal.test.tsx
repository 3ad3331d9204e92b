import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as alerts from '../../../components/dialogs/useAlertState';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { olderTicketJson } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { NO_TICKETS_AND_TRIPS, type TicketListItem } from '../ticketListItem';
import { activeTripsAtom } from '../trips-state/activeTrips';
import { TransferTicketModal } from './TransferTicketModal';
import { useTransferTicket } from './useTransferTicket';

const trip = { ...boughtTrip({ orderId: 'ABC 123\tDEF' }), type: 'trip' } as unknown as TicketListItem;
const olderTicket = { type: 'ticket', ticketId: '12 34', orderId: 'XYZ' } as unknown as TicketListItem;

let dialog: ReturnType<typeof useTransferTicket>;
function Screen() {
  dialog = useTransferTicket();
  return <TransferTicketModal {...dialog} />;
}

async function openFor(item: TicketListItem) {
  await renderWithApp(<Screen />);
  await act(async () => dialog.onTransferTicket(item));
  return userEvent.setup();
}
const press = async (user: ReturnType<typeof userEvent.setup>, name: string) =>
  user.press(screen.getByRole('button', { name }));

test.each([
  ['a trip by its order', trip, /\/pickupcode\/claim$/, { code: 'ABC123DEF' }],
  ['an older ticket by its own id', olderTicket, /\/tickets\/1234\/transfer$/, undefined],
])('moves %s, without blanks in the ID', async (_, item, address, body) => {
  const network = fakeNetwork();
  network.answer = () => jsonResponse({});
  await press(await openFor(item), 'Flytt hit');
  const request = network.requests.find(({ url }) => address.test(url));
  expect(request?.body).toEqual(body);
  expect(dialog.transferTicket).toEqual({ state: 'success', ticket: item });
});

test.each([
  [{ errorMessage: 'Billetten er brukt' }, 'Billetten er brukt'],
  [{}, 'Sjekk at du har nett, og prøv igjen.'],
])('shows the reason for a failure with %j until the next try', async (json, message) => {
  fakeNetwork().answer = () => jsonResponse(json, 409);
  const user = await openFor(trip);
  await press(user, 'Flytt hit');
  expect(screen.getByText(message)).toBeOnTheScreen();
  await act(async () => dialog.onTransferTicket(olderTicket));
  expect(screen.queryByText(message)).toBeNull();
  expect(screen.getByRole('button', { name: 'Flytt hit' })).toBeOnTheScreen();
});

test.each([
  ['a trip', trip, { trips: [boughtTrip()] }],
  ['an older ticket', { ...olderTicket, ticketId: '77001231' }, { tickets: [olderTicketJson()] }],
])('%s counts as moved after a lost answer if it is on this phone', async (_, item, here) => {
  setUserId('42');
  fakeNetwork(({ method }) =>
    method === 'GET' ? jsonResponse({ trips: [], tickets: [], ...here }) : networkFailure(),
  );
  await press(await openFor(item as TicketListItem), 'Flytt hit');
  await waitFor(() => expect(dialog.transferTicket.state).toBe('success'));
  clearUserId();
});

test('doesn’t report a failure while a ticket may still move, and succeeds once it is here', async () => {
  setUserId('42');
  fakeNetwork(networkFailure);
  await press(await openFor(trip), 'Flytt hit');
  await screen.findByText('Vi har ikke fått svar ennå');
  const here = {
    ...NO_TICKETS_AND_TRIPS,
    trips: [{ ...boughtTrip({ orderId: 'ABC-123-DEF' }), type: 'trip' } as never],
  };
  await act(async () => appStore.set(activeTripsAtom, { state: 'hasValue', contents: here }));
  expect(dialog.transferTicket.state).toBe('success');
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: NO_TICKETS_AND_TRIPS });
  clearUserId();
});

test.each([
  ['meanwhile', null],
  ['before', '42'],
])('asks the traveller to log in if the login ended %s', async (_name, ended) => {
  setUserId('42');
  appStore.set(endedLoginAtom, ended);
  fakeNetwork(() => {
    if (!ended) clearUserId();
    appStore.set(endedLoginAtom, '42');
    return jsonResponse({}, 401);
  });
  const showAlert = jest.spyOn(alerts, 'showAlert').mockClear();
  await press(await openFor(trip), 'Flytt hit');
  expect(dialog.transferTicket).toEqual({ state: 'closed' });
  expect(showAlert).toHaveBeenCalledWith({
    title: 'Du er logget ut',
    defaultText: 'Logg inn for å flytte billetten hit.',
  });
  appStore.set(endedLoginAtom, null);
  clearUserId();
});

test('stays open while the ticket moves', async () => {
  fakeNetwork().answer = () => new Promise(() => {});
  const user = await openFor(trip);
  await press(user, 'Flytt hit');
  await user.press(screen.getAllByRole('button', { name: 'Lukk' })[0] as never);
  expect(dialog.transferTicket.state).toBe('loading');
});
