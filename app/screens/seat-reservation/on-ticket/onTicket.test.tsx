import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Alert } from '../../../components/dialogs/Alert';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { Text } from '../../../design-system/Text';
import { recordedAnalytics } from '../../../platform/analytics';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { readAloud } from '../../../testing/readAloud';
import { renderInStack } from '../../../testing/renderInStack';
import { journeyReservation, reservedLeg } from '../../../testing/seatReservations';
import { settle } from '../../../testing/settle';
import type { Trip } from '../../../travel/trips/trip';
import { ReservationInfo } from './ReservationInfo';
import { SeatReservation } from './SeatReservation';

const scroll = jest.fn();

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => {
  setUserId('42');
  scroll.mockClear();
  recordedAnalytics.length = 0;
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-05T12:25:00Z'));
});
afterEach(() => {
  clearUserId();
  jest.restoreAllMocks();
});

const seasonTicket = (journeyType = 'SEASON_STATION') =>
  ({
    ...boughtTrip({ itinerary: undefined, validations: [validation({ journey: { journeyType } })] }),
    seasonAndZoneTicketInformation: { from: 'Oslo S', to: 'Hamar', fromId: '337', toId: '58025' },
  }) as unknown as Trip;

const information = {
  texts: {
    seatReservationTextualRules: [{ header: '', text: 'Ett sete hver vei' }],
    seatReservationSeasonTicketInfo: { header: '', text: '' },
    introductoryText: [],
  },
  rules: { maxActiveReservationsPerDay: 2, maxDaysInFutureAvailableForReservation: 7 },
};

function Ticket() {
  const { trip = seasonTicket() } = useRouteParams<{ trip: Trip }>();
  const block = { trip, navigation: useNavigation(), scrollToBeginningOfSeatReservation: scroll };
  return (
    <>
      <SeatReservation {...block} infoComponent={<Text>i</Text>} />
      <Alert />
    </>
  );
}

function Info() {
  const { isBusTicket = false } = useRouteParams<{ isBusTicket: boolean }>();
  return <ReservationInfo isBusTicket={isBusTicket} />;
}

/** The ticket's block with these journeys; another answer may be given for some of the calls. */
async function show(
  journeys: { current: object[] },
  answer: (request: SentRequest) => Response | Promise<Response> | undefined = () => undefined,
  trip = seasonTicket(),
) {
  const network = fakeNetwork((request) => {
    const other = answer(request);
    if (other) return other;
    if (request.url.endsWith('/information')) return jsonResponse(information);
    return jsonResponse(request.method === 'GET' ? { data: { journeyReservations: journeys.current } } : {});
  });
  await renderInStack({ Ticket }, { trip });
  await act(settle);
  return network;
}

const getCounter = () =>
  readAloud()
    .lines.find((line) => line.includes('seter reservert i dag'))
    ?.replace(/ +/g, ' ');

test('lists journeys by departure and counts the seats of today', async () => {
  const early = journeyReservation(1, '2026-03-05T14:00:00');
  await show({ current: [journeyReservation(2, '2026-03-06T07:00:00'), early] });
  expect(getCounter()).toBe('1 av 2 seter reservert i dag');
  expect(screen.getAllByText(/^I (dag|morgen)$/).map(({ props }) => props.children)).toEqual(['I dag', 'I morgen']);
  expect(readAloud().faults).toEqual([]);
});

test.each([
  ['departed', {}, 'Kan ikke avbestilles etter avgang'],
  ['departed, but still to be cancelled', { cancellableAfterDeparture: true }, 'button: Avbestill setet'],
  [
    'with two seats',
    {
      cancellableAfterDeparture: true,
      legs: [reservedLeg('2026-03-05T13:20:00'), reservedLeg('2026-03-05T15:00:00')],
    },
    'button: Avbestill alle setene på reisen',
  ],
])('shows if and how a journey can be cancelled: %s', async (_name, more, expected) => {
  await show({ current: [journeyReservation(1, '2026-03-05T13:20:00', more)] });
  expect(readAloud().lines).toContain(expected);
});

test('requests no reservations for a ticket without the ID that seats need', async () => {
  const { requests } = await show({ current: [] }, undefined, seasonTicket('ZONE'));
  expect(requests.filter(({ url }) => url.includes('journeyreservations'))).toEqual([]);
  expect(getCounter()).toBeUndefined();
});

test('shows the backend’s message if the app is too old', async () => {
  await show({ current: [] }, ({ url }) =>
    url.includes('journeyreservations')
      ? jsonResponse({ status: 'FAILED_OLD_APP_VERSION', message: 'Hent den nye appen' }, 400)
      : undefined,
  );
  screen.getByText('Appen må oppdateres');
  screen.getByText('Hent den nye appen');
  expect(getCounter()).toBeUndefined();
});

async function cancel(answer: string): Promise<void> {
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Avbestill setet' }));
  await user.press(screen.getByRole('button', { name: answer }));
  await act(settle);
}

const CANCELLED = { name: 'CANCELLED_SEAT_RESERVATION_FOR_JOURNEY', value: { reservationId: '{"reservationId":7}' } };

test.each([
  ['is done', () => jsonResponse({}), true, undefined],
  ['is done, but its answer is lost', networkFailure, true, undefined],
  ['is refused', () => jsonResponse({ message: 'Toget har gått' }, 409), false, 'Toget har gått'],
  ['doesn’t arrive', networkFailure, false, 'Sjekk at du har nett, og prøv igjen.'],
])('shows the outcome of a cancellation that %s', async (_name, answer, isCancelled, message) => {
  const journeys = { current: [journeyReservation(7, '2026-03-05T14:00:00')] };
  const { requests } = await show(journeys, ({ method }) => {
    if (method !== 'POST') return undefined;
    if (isCancelled) journeys.current = [];
    return answer();
  });
  await cancel('Nei, behold');
  expect(requests.some(({ method }) => method === 'POST')).toBe(false);
  await cancel('Ja, avbestill');
  expect(requests.filter(({ method }) => method === 'POST').map(({ url }) => url.split('/seat/')[1])).toEqual([
    'users/42/journeyreservations/7/cancel',
  ]);
  expect(getCounter()).toBe(`${isCancelled ? 0 : 1} av 2 seter reservert i dag`);
  if (message) screen.getByText(message);
  else expect(screen.queryByText('Vi fikk ikke avbestilt')).toBeNull();
  expect(recordedAnalytics).toMatchObject([CANCELLED]);
  if (isCancelled) await waitFor(() => expect(scroll).toHaveBeenCalledTimes(1));
  else expect(scroll).not.toHaveBeenCalled();
});

test('never shows the seats of another ticket that was on the same screen', async () => {
  const network = fakeNetwork(({ url }) => {
    if (url.endsWith('/information')) return jsonResponse(information);
    if (url.endsWith('=other')) return networkFailure();
    return jsonResponse({ data: { journeyReservations: [journeyReservation(7, '2026-03-05T14:00:00')] } });
  });
  const { navigation } = await renderInStack({ Ticket }, { trip: seasonTicket() });
  await act(settle);
  expect(getCounter()).toBe('1 av 2 seter reservert i dag');
  const validations = [validation({ ticketId: 'other', journey: { journeyType: 'SEASON_STATION' } })];
  await act(() => navigation.navigate('Ticket', { trip: { ...seasonTicket(), validations } }));
  await act(settle);
  expect(network.requests.some(({ url }) => url.endsWith('=other'))).toBe(true);
  expect(getCounter()).toBeUndefined();
});

test('shows the last known seats without a network, also after a restart', async () => {
  const seat = journeyReservation(7, '2026-03-05T14:00:00');
  await show({ current: [journeyReservation(6, '2026-03-04T14:00:00'), seat] });
  await screen.unmount();
  await show({ current: [] }, ({ url }) => (url.includes('journeyreservations') ? networkFailure() : undefined));
  await waitFor(() => expect(getCounter()).toBe('1 av 2 seter reservert i dag'));
  expect(screen.queryByText('I går')).toBeNull();
});

test('keeps a cancelled seat away when an older answer arrives', async () => {
  const journeys = { current: [journeyReservation(7, '2026-03-05T14:00:00')] };
  const late: (() => void)[] = [];
  let isLate = false;
  await show(journeys, ({ method, url }) => {
    if (!isLate || method !== 'GET' || !url.includes('journeyreservations')) return undefined;
    const data = { journeyReservations: journeys.current };
    return new Promise((resolve) => late.push(() => resolve(jsonResponse({ data }))));
  });
  isLate = true;
  await act(() => retryFailedReads());
  await act(settle);
  isLate = false;
  journeys.current = [];
  await cancel('Ja, avbestill');
  await act(async () => {
    for (const answer of late) answer();
    await settle();
  });
  expect(late).toHaveLength(1);
  expect(getCounter()).toBe('0 av 2 seter reservert i dag');
});

test.each([
  [false, 200, 'Setereservasjon', ['Ett sete hver vei']],
  [true, 200, 'Plassreservasjon', ['Du må ha plass', 'Buss']],
  [true, 500, 'Plassreservasjon', ['Feil', 'Feil ved lasting av tekst']],
])('shows the reservation rules (bus: %s, status: %s)', async (isBusTicket, status, title, rules) => {
  const spots = {
    texts: {
      spotReservationTextualRules: [{ header: 'Buss', text: 'Du må ha plass' }],
      spotReservationSeasonTicketInfo: { header: '', text: '' },
    },
  };
  fakeNetwork(({ url }) => jsonResponse(url.includes('/spot-reservation/') ? spots : information, status));
  await renderInStack({ Info }, { isBusTicket });
  await act(settle);
  await fireEvent.press(screen.getByRole('button', { name: /^Trykk for mer/ }));
  screen.getByRole('header', { name: title });
  for (const rule of rules) screen.getByText(rule);
});
