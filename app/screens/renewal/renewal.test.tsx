import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Text } from 'react-native';
import { Alert } from '../../components/dialogs/Alert';
import * as alerts from '../../components/dialogs/useAlertState';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { seasonTicketOrder } from '../../testing/seasonTicketOrder';
import { keepOrder, markOrderDone, OrderKind } from '../../travel/orders/keptOrders';
import { LoadingRenewSeasonTicketScreen } from './LoadingRenewSeasonTicketScreen';
import { RenewSeasonTicketScreen } from './RenewSeasonTicketScreen';
import { RenewTicketOldScreen } from './RenewTicketOldScreen';

jest.mock('react-native-date-picker', () => ({ __esModule: true, default: () => null }));

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-03-05T12:25:00Z'), advanceTimers: true });
});
afterEach(() => jest.useRealTimers());

/** Changes the order as the backend does. */
const playOrders = () =>
  fakeNetwork(({ url, body }) =>
    jsonResponse(
      url.endsWith('/renew') ? { id: 'N1' } : seasonTicketOrder('N1', (body as object | undefined) ?? {}, 90_000),
    ),
  );

test.each([
  [
    'in three days',
    '2026-03-08T12:00:00+01:00',
    '2026-03-08T12:00:00',
    'Start når den aktive periodebilletten utløper',
  ],
  ['ten days ago', '2026-02-23T12:00:00+01:00', '2026-03-05T13:25:00', 'Nå'],
  ['nobody knows when', 'soon', undefined, undefined],
])('sets the start when renewing an older ticket that ends %s', async (_name, end, start, preset) => {
  const { requests } = playOrders();
  await renderInStack({ RenewTicketOldScreen }, { orderId: 'N1', validToDateOfPreviousSeasonTicket: end });
  await screen.findByText('30 dager periodebillett');
  expect(requests).toMatchObject([start ? { method: 'PUT', body: { validFrom: start } } : { method: 'GET' }]);
  if (!preset) return screen.getByRole('button', { name: /^Torsdag/ });
  await fireEvent.press(screen.getByRole('radio', { name: 'Velg annet tidspunkt' }));
  await fireEvent.press(screen.getByRole('radio', { name: preset }));
  expect(requests).toHaveLength(1); // it begins then already
});

test('starts an older renewal at the payment if it was left open for hours', async () => {
  const { requests } = playOrders();
  const params = { orderId: 'N1', validToDateOfPreviousSeasonTicket: '2026-02-23T12:00:00+01:00' };
  await renderInStack({ RenewTicketOldScreen }, params);
  await screen.findByText('30 dager periodebillett');
  jest.setSystemTime(new Date('2026-03-05T15:25:00Z'));
  await fireEvent.press(screen.getByRole('button', { name: 'Til betaling' }));
  await waitFor(() => expect(requests[1]).toMatchObject({ method: 'PUT', body: { validFrom: '2026-03-05T16:25:00' } }));
});

test('pays an older renewal at the price of its last start, with one press', async () => {
  const network = playOrders();
  const params = { orderId: 'N1', validToDateOfPreviousSeasonTicket: '2026-03-08T12:00:00+01:00' };
  await renderInStack({ RenewTicketOldScreen }, params);
  await fireEvent.press(await screen.findByRole('radio', { name: 'Velg annet tidspunkt' }));
  await fireEvent.press(screen.getByRole('button', { name: /8\. mars/ }));
  await fireEvent.press(screen.getByText('Reis nå'));
  network.answer = ({ body }) => jsonResponse(seasonTicketOrder('N1', body as object, 80_000));
  await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  await screen.findByText('Totalt: 800 kr');
  await fireEvent.press(screen.getByRole('button', { name: 'Til betaling' }));
  await screen.findByText('Logg inn for å fullføre kjøpet');
});

const Ticket = () => <Text>Billetten</Text>;
const Renewal = () => (
  <>
    <RenewTicketOldScreen />
    <Alert />
  </>
);

test('keeps showing the old start of an older renewal if an open payment blocks the change', async () => {
  const network = playOrders();
  await renderInStack({ Renewal }, { orderId: 'N1', validToDateOfPreviousSeasonTicket: '2026-03-08T12:00:00+01:00' });
  await fireEvent.press(await screen.findByRole('radio', { name: 'Velg annet tidspunkt' }));
  await fireEvent.press(screen.getByRole('button', { name: /8\. mars/ }));
  await fireEvent.press(screen.getByText('Reis nå'));
  await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  await screen.findByText('13:25 (nå)');
  await act(async () => keepOrder({ orderId: 'N1', kind: OrderKind.SEASON_TICKET, travelTimes: [] }));
  network.answer = () => jsonResponse({ status: 'INITIATED' });
  const preset = () => screen.getByRole('radio', { name: /^Start når/ });
  await fireEvent.press(preset());
  await screen.findByText('Betalingen er ikke avklart ennå');
  screen.getByText('13:25 (nå)');
  expect(preset()).not.toBeChecked();
  await act(async () => markOrderDone('N1'));
});

test('returns to the ticket if the order of an older renewal has expired', async () => {
  const { navigation } = await renderInStack({ Ticket, Renewal });
  const network = playOrders();
  const params = { orderId: 'N1', validToDateOfPreviousSeasonTicket: '2026-02-23T12:00:00+01:00' };
  await act(() => navigation.navigate('Renewal', params));
  await screen.findByText('30 dager periodebillett');
  jest.setSystemTime(new Date('2026-03-05T15:25:00Z'));
  network.answer = () => jsonResponse({ message: 'Bestillingen er utløpt. Start på nytt.' }, 410);
  await fireEvent.press(screen.getByRole('button', { name: 'Til betaling' }));
  await screen.findByText('Bestillingen er utløpt. Start på nytt.');
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await screen.findByText('Billetten');
});

const Home = () => <Text>Hjem</Text>;
const openLoading = (externalReferences: object[]) =>
  renderInStack(
    { Loading: LoadingRenewSeasonTicketScreen, RenewSeasonTicketScreen, BottomTabNavigator: Home },
    { trip: { externalReferences, latestValidTo: '2026-03-08T12:00:00+01:00' } },
  );

test('a push message opens the renewal in place of the loading screen', async () => {
  const { requests } = playOrders();
  const { navigation } = await openLoading([{ id: 'E1', source: 'TURNIT' }]);
  await screen.findByText('30 dager periodebillett');
  expect(requests[0]?.body).toEqual({ orderId: 'E1', validFrom: '2026-03-08T12:00:00', saleSystem: 'TURNIT' });
  expect(navigation.getRootState()?.routes).toHaveLength(1);
});

test('opens the renewal behind a screen that was opened while loading', async () => {
  const network = playOrders();
  const { answer } = network;
  let tell = () => {};
  network.answer = (request) =>
    new Promise((resolve) => {
      tell = () => resolve(answer(request));
    });
  const { navigation } = await openLoading([{ id: 'E1' }]);
  await act(() => navigation.navigate('BottomTabNavigator'));
  network.answer = answer;
  await act(async () => tell());
  await screen.findByText('Hjem');
  await act(() => navigation.goBack());
  await screen.findByText('30 dager periodebillett');
});

test('stops loading and returns home if the ticket of a push message can’t be renewed', async () => {
  const { logs } = playOrders();
  const showAlert = jest.spyOn(alerts, 'showAlert');
  await openLoading([]);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(logs).toMatchObject([{ message: 'Renewing season ticket failed' }]);
  await act(() => showAlert.mock.lastCall?.[0].onClose?.());
  await screen.findByText('Hjem');
});
