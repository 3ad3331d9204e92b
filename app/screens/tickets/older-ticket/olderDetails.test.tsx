import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Text } from 'react-native';
import * as alerts from '../../../components/dialogs/useAlertState';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { exampleOlderTicket, olderTicketJson } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { renderWithApp } from '../../../testing/renderWithApp';
import { followActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { setTicketAsScanned } from '../../inspection/scan/scannedTickets';
import { TransferTripModal } from '../former-lists/TransferTripModal';
import { TicketItem } from '../my-trips/cards/TicketItem';
import { CancelTicketScreen } from './cancel/CancelTicketScreen';
import { cancelTicket } from './cancel/cancelTicket';
import { isLegDelayedEnoughForCompensationByLineType } from './details/compensationRules';
import { findDiffString } from './details/findDiffString';
import { getTicketBody } from './details/getTicketBody';
import { InvalidSingleTicket } from './details/InvalidSingleTicket';
import { Legs } from './details/Legs';
import { PeriodTicketDetails } from './details/PeriodTicketDetails';
import { getValidityLength } from './details/PeriodTicketDetailsHeader';
import { TicketDetailsScreen } from './details/TicketDetailsScreen';
import { getStartAngle } from './inspection-button/getStartAngle';
import { TicketReceiptScreen } from './receipt/TicketReceiptScreen';

const at = (time: string) => jest.useFakeTimers({ now: moment(time).valueOf() });

beforeEach(() => {
  setLanguage('no');
  setUserId('42');
});
afterEach(() => {
  jest.useRealTimers();
  clearUserId();
});

test.each([
  [0, '0 min'],
  [60, '1 time'],
  [61, '1 t og 1 min'],
  [120, '2 t og 0 min'],
])('a wait of %s minutes reads "%s"', (minutes, text) => {
  const start = moment('2026-12-22T11:00:00');
  expect(findDiffString(start.format(), start.clone().add(minutes, 'minutes').format())).toBe(text);
});

test.each([
  ['2026-03-01T00:00:00', '2026-03-01T23:59:00', '24 timer'],
  ['2026-03-01T10:00:00', '2026-03-02T10:00:00', '24 timer'],
  ['2026-03-01T00:00:00', '2026-03-30T23:59:00', '30 dager'],
])('a ticket from %s to %s lasts %s', (validFrom, validTo, text) => {
  expect(getValidityLength({ validFrom, validTo })).toBe(text);
});

test.each([
  ['half of 30 days', '2026-05-01T00:00:00', '2026-05-31T00:00:00', '2026-05-16T00:00:00', 180],
  ['the last 20 minutes of 24 hours', '2026-05-01T10:00:00', '2026-05-02T10:00:00', '2026-05-02T09:40:00', 0],
  ['a ticket of tomorrow', '2026-05-03T00:00:00', '2026-05-31T00:00:00', '2026-05-02T09:40:00', 1],
])('draws the ring for the remaining validity: %s', (_, validFrom, validTo, now, angle) => {
  at(now);
  expect(getStartAngle(exampleOlderTicket({ ticketType: 'PERIODEBILLETT', validFrom, validTo }))).toBeCloseTo(angle);
});

test.each([
  ['REGION', '13:00:59', false],
  ['REGION', '13:01:00', true],
  ['R10', '12:30:59', false],
  ['R10', '12:31:00', true],
])('a %s train due at 12:00 that arrives at %s gives money back: %s', (line, arrival, expected) => {
  const day = '2026-12-22T';
  expect(isLegDelayedEnoughForCompensationByLineType(`${day}12:00:00`, line, `${day}${arrival}`)).toBe(expected);
});

test('offers compensation for a cancelled train', async () => {
  const [departureTime, arrivalTime] = [49, 50].map((hours) => moment().add(hours, 'hours').format());
  const ticket = exampleOlderTicket({
    validFrom: departureTime,
    validTo: arrivalTime,
    legs: [{ departureTime, arrivalTime, cancellationInfo: 'Toget er innstilt' }],
  });
  await renderInStack({ TicketDetailsScreen }, { ticket });
  screen.getByText('Søk om prisavslag');
});

test('shows the zones of a zone extension instead of a route', async () => {
  const [validFrom, validTo] = [-1, 1].map((hours) => moment().add(hours, 'hours').format());
  const zones = { ticketType: 'SONEUTVIDELSE', stationFrom: '', stationTo: '', zoneInfo: 'Sone 2V' };
  await renderInStack({ TicketDetailsScreen }, { ticket: exampleOlderTicket({ ...zones, validFrom, validTo }) });
  screen.getByText('Sone 2V');
  expect(screen.queryByText(/^Fra/)).toBeNull();
});

test('updates the track while the details are open', async () => {
  at('2026-12-22T09:30:00');
  const legs = (currentTrack: string) => [
    { departureTime: '2026-12-22T10:00:00', arrivalTime: '2026-12-22T14:00:00', currentTrack },
  ];
  let track = '4';
  fakeNetwork(({ url }) =>
    jsonResponse(url.endsWith('/trips') ? { trips: [], tickets: [olderTicketJson({ legs: legs(track) })] } : {}),
  );
  appStore.set(userIdAtom, '42');
  const unfollow = followActiveTrips();
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await renderInStack({ TicketDetailsScreen }, { ticket: exampleOlderTicket({ legs: legs('4') }) });
  await wait(1000);
  screen.getByText('4');
  track = '9';
  await wait(61_000);
  screen.getByText('9');
  unfollow();
  appStore.set(userIdAtom, null);
});

test('shows the legs of a journey until five hours after its end', () => {
  const ticket = exampleOlderTicket({
    legs: [{ departureTime: '2026-12-22T10:00:00', arrivalTime: '2026-12-22T14:00:00' }],
  });
  at('2026-12-22T18:59:00');
  expect(getTicketBody(ticket)).toBe(Legs);
  at('2026-12-22T19:00:00');
  expect(getTicketBody(ticket)).toBe(InvalidSingleTicket);
});

test('a zone ticket of another company can be extended and has that company’s compensation', async () => {
  const zoneTicket = {
    operator: 'Vovav',
    operatorDisplayName: 'Vovav',
    stationFrom: '',
    stationTo: '',
    zoneInfo: 'Sone 1',
  };
  const hour = (count: number) => moment().add(count, 'hours').format();
  const validity = { validFrom: hour(-1), validTo: hour(1), topologyReferenceCode: 't1' };
  await renderInStack({ TicketDetailsScreen }, { ticket: exampleOlderTicket({ ...zoneTicket, ...validity }) });
  screen.getByRole('button', { name: 'Kjøp ekstra soner' });
  await userEvent.setup().press(screen.getByRole('button', { name: 'Erstatning og prisavslag' }));
  screen.getByText(/togreiser på Østlandet/);
});

/** A ticket that has ended. `isRenewable` is optional in the backend's response, too. */
const endedTicket = (isRenewable?: boolean) =>
  exampleOlderTicket({
    ticketType: 'PERIODEBILLETT',
    orderId: '12345678',
    validFrom: moment().subtract(33, 'days').format(),
    validTo: moment().subtract(3, 'days').format(),
    isRenewable,
  });

const EndedTickets = () => (
  <>
    <TicketItem ticket={endedTicket()} status="COMPLETED" />
    <TicketItem ticket={endedTicket(true)} status="CANCELLED" />
    <TicketItem ticket={endedTicket(false)} status="COMPLETED" />
  </>
);

test('an older season ticket that has ended can be bought again from its card', async () => {
  const showAlert = jest.spyOn(alerts, 'showAlert');
  const network = fakeNetwork(() => jsonResponse({ message: 'Kjøp en ny billett' }, 400));
  await renderInStack({ EndedTickets });
  await userEvent.setup().press(screen.getByRole('button', { name: 'Gjenta kjøp' }));
  const orders = network.requests.filter(({ method }) => method === 'POST');
  expect(orders).toMatchObject([{ body: { orderId: '12345678' } }]);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
});

const RenewTicketStack = () => {
  const { params } = useRouteParams<{ params: { validToDateOfPreviousSeasonTicket: string } }>();
  return <Text>{moment(params?.validToDateOfPreviousSeasonTicket).isAfter() ? 'Later' : 'Now'}</Text>;
};

test('shows a cancelled season ticket as cancelled, and renews the ticket from now on', async () => {
  fakeNetwork(() => jsonResponse({ id: 'N1', periodTickets: [], order: { totalPrice: { value: 100 } } }));
  const ticket = exampleOlderTicket({
    ticketType: 'PERIODEBILLETT',
    orderId: '12345678',
    validFrom: moment().subtract(10, 'days').format(),
    validTo: moment().add(20, 'days').format(),
    cancelledAt: moment().subtract(1, 'hour').format(),
    isRenewable: true,
  });
  await renderInStack({ PeriodTicketDetails, RenewTicketStack }, { ticket });
  screen.getByText('Avbestilt');
  expect(screen.queryByText(/^Gyldig til/)).toBeNull();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Forny periodebillett' }));
  await waitFor(() => screen.getByText('Now'));
});

test('shows the receipt of a ticket without payer, price or known journey', async () => {
  const network = fakeNetwork();
  const ticket = exampleOlderTicket({ orderId: '12345678', stationFrom: '', price: { vat: 0 } });
  await renderInStack({ TicketReceiptScreen }, { ticket });
  screen.getByText('Bestillingsnummer: 123 456 78');
  screen.getByText('Ukjent reise');
  expect(screen.queryByText('Totalt')).toBeNull();
  await network.settle();
  const [log] = network.logs;
  expect(log?.data).toEqual({ ticketId: ticket.ticketId, ticketType: ticket.ticketType }); // never the order's id
});

/** Fakes the refund request. The ticket is listed as cancelled from request number `cancelledFrom` on. */
function playRefund(refund: () => Response | Promise<Response>, cancelledFrom: number, ticketId: string) {
  const network = fakeNetwork();
  let looks = 0;
  network.answer = ({ method, url }) => {
    if (method === 'POST') return refund();
    if (!url.endsWith('/cancelled')) return jsonResponse({ tickets: [], trips: [] });
    looks += 1;
    return jsonResponse({ tickets: looks >= cancelledFrom ? [olderTicketJson({ ticketId })] : [], trips: [] });
  };
  return network;
}

test.each([
  ['1', 'whose answer got lost', networkFailure, 2, 'done'],
  ['2', 'that the backend refuses', () => jsonResponse({}, 409), 9, 'failed'],
])('ticket %s: sends only one refund request %s', async (ticketId, _, refund, cancelledFrom, type) => {
  jest.useFakeTimers();
  appStore.set(userIdAtom, '42');
  const { requests } = playRefund(refund, cancelledFrom, ticketId);
  const both = Promise.all([cancelTicket(ticketId), cancelTicket(ticketId)]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await both).toMatchObject([{ type }, { type }]);
  appStore.set(userIdAtom, null);
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('shows a lower refund before the ticket is cancelled', async () => {
  let refundAmount = 10_450;
  const network = fakeNetwork(({ method }) =>
    jsonResponse(method === 'GET' ? { fee: 0, ticketPrice: 10_450, refundAmount, explanation: '' } : {}),
  );
  await renderInStack({ CancelTicketScreen }, { ticket: exampleOlderTicket({ ticketId: '97' }) });
  const cancel = await waitFor(() => screen.getByRole('button', { name: 'Avbestill billetten' }));
  const getRefunds = () => network.requests.filter(({ method }) => method === 'POST');
  refundAmount = 5450;
  await userEvent.setup().press(cancel);
  await waitFor(() => screen.getByText(/^Du får mindre tilbake nå/));
  screen.getByText('54,50\u00a0kr');
  expect(getRefunds()).toEqual([]);
  await userEvent.setup().press(cancel);
  await waitFor(() => expect(getRefunds()).toHaveLength(1));
});

test('shows no refund for a ticket that an inspector has marked', async () => {
  const ticket = exampleOlderTicket({ ticketId: '99' });
  await setTicketAsScanned('99');
  const network = fakeNetwork();
  await renderInStack({ CancelTicketScreen }, { ticket });
  await waitFor(() => screen.getByText('Billetten kan ikke avbestilles'));
  expect(network.requests).toEqual([]);
});

const TicketRefundConditions = () => <Text>{useRouteParams<{ url: string }>().url}</Text>;

test('opens the refund conditions inside the app', async () => {
  fakeNetwork(() => jsonResponse({ fee: 0, ticketPrice: 100, refundAmount: 100, explanation: '' }));
  await renderInStack(
    { CancelTicketScreen, TicketRefundConditions },
    { ticket: exampleOlderTicket({ ticketId: '98' }) },
  );
  await userEvent.setup().press(await waitFor(() => screen.getByRole('link', { name: 'Vilkår for refusjon' })));
  screen.getByText(/\/refusjon$/);
});

test('confirms that a ticket was moved even if the trips fail to load', async () => {
  jest.useFakeTimers();
  const network = fakeNetwork(networkFailure);
  const refreshOrigin = jest.fn();
  network.answer = ({ url }) => (url.endsWith('/tickets/7700/transfer') ? jsonResponse({}) : networkFailure());
  await renderWithApp(
    <TransferTripModal orderId="77 00" isTrip={false} isVisible onClose={() => {}} refreshOrigin={refreshOrigin} />,
  );
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
  await user.press(screen.getByRole('button', { name: 'Flytt hit' }));
  expect(refreshOrigin).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(3500));
  screen.getByText('Billetten er på denne telefonen');
});
