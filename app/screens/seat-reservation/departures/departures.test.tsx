import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { AppState } from 'react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { departureWithSeats, legWithSeats, pageOfDepartures } from '../../../testing/departureWithSeats';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { readAloud } from '../../../testing/readAloud';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { SeatReservationDeparturesScreen } from './SeatReservationDeparturesScreen';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(async () => {
  await AsyncStorage.clear();
  setLanguage('no');
  setUserId('42');
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-05T12:25:00Z'));
});
afterEach(() => {
  clearUserId();
  jest.restoreAllMocks();
});

const trip = boughtTrip({
  type: 'trip',
  itinerary: undefined,
  latestValidTo: '2026-04-01T14:00:00+02:00',
  validations: [validation({ ticketId: '900300', journey: { journeyType: 'SEASON_STATION' } })],
  seasonAndZoneTicketInformation: {
    ...{ type: 'SEASON_TICKET_STATION_BASED', from: 'Oslo S', to: 'Hamar', fromId: '100', toId: '200' },
  },
});

interface Search {
  from: string;
  time: string;
  scrollContext?: string;
}
type Answer = Response | Promise<Response>;

/** Answers each search; the ticket has a seat on Friday's train at 07:40. */
function playService(answer: (search: Search) => Answer, information: object = {}) {
  const reserved = {
    id: 12,
    departureTime: '2026-03-06T07:40:00+01:00',
    arrivalTime: '2026-03-06T09:00:00+01:00',
    departureStationName: 'Oslo S',
    legs: [],
  };
  return fakeNetwork(({ url, body }: SentRequest) => {
    if (url.endsWith('/search')) return answer(body as Search);
    return jsonResponse(url.includes('ticketId') ? { data: { journeyReservations: [reserved] } } : information);
  });
}

const Screen = () => (
  <>
    <SeatReservationDeparturesScreen />
    <Alert />
  </>
);

async function open(params: object = {}) {
  const updateReservationData = jest.fn();
  const view = await renderInStack({ Home: () => null, Screen });
  await act(() => view.navigation.navigate('Screen', { trip, updateReservationData, ...params }));
  await act(settle);
  return { ...view, updateReservationData };
}

async function press(name: string | RegExp) {
  await fireEvent.press(screen.getByRole('button', { name }));
  await act(settle);
}

const found = (time: string, scrollForth?: string) =>
  jsonResponse(pageOfDepartures([departureWithSeats(time)], scrollForth));
const getTimes = ({ requests }: { requests: SentRequest[] }) =>
  requests.filter(({ url }) => url.endsWith('/search')).map(({ body }) => body as Search);

test('keeps the trains of the day picked last when earlier answers come late', async () => {
  const late: (() => void)[] = [];
  const network = playService(({ time }) => {
    if (!time.startsWith('2026-03-07')) return found('2026-03-08T10:00:00+01:00');
    return new Promise((resolve) => late.push(() => resolve(found('2026-03-07T11:11:00+01:00'))));
  });
  const { updateReservationData } = await open();
  expect(readAloud()).toMatchObject({
    lines: expect.arrayContaining([
      'button: torsdag, 5. mars (Aktiv)',
      'button: lørdag, 7. mars (Vis avganger)',
      'none: lørdag, 14. mars (Utenfor reservasjonsperioden)',
    ]),
    faults: [],
  });
  expect(updateReservationData).toHaveBeenCalledWith({ journeyReservations: [expect.objectContaining({ id: 12 })] });
  await press('lørdag, 7. mars');
  await press('søndag, 8. mars');
  for (const answer of late) answer();
  await act(settle);
  expect(screen.getAllByText('10:00')).toHaveLength(2);
  expect(screen.queryByText('11:11')).toBeNull();
  expect(getTimes(network).map(({ from, time }) => `${from} ${time}`)).toEqual([
    ...['200 2026-03-05T13:25:00', '100 2026-03-05T13:25:00'],
    ...['200 2026-03-07T00:00:00', '100 2026-03-07T00:00:00'],
    ...['200 2026-03-08T00:00:00', '100 2026-03-08T00:00:00'],
  ]);
});

test('starts a day with a reserved seat shortly before its train, in that direction only', async () => {
  const network = playService(() => found('13:48'));
  await open();
  await press('fredag, 6. mars');
  expect(getTimes(network).slice(2)).toMatchObject([
    { from: '200', time: '2026-03-06T00:00:00', ticketId: 900300 },
    { from: '100', time: '2026-03-06T07:38:00', ticketId: 900300 },
  ]);
});

test('on the day of the reserved train, loads the reservation before the first search', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-06T05:00:00Z'));
  const network = playService(() => found('13:48'));
  await open();
  expect(getTimes(network)).toMatchObject([{ time: '2026-03-06T06:00:00' }, { time: '2026-03-06T07:38:00' }]);
});

test.each([
  ['2026-03-07', '2026-03-07', 'button: lørdag, 7. mars (Aktiv)', 'button: søndag, 8. mars (Vis avganger)'],
  [
    '2026-03-20',
    '2026-03-12',
    'none: torsdag, 12. mars (Aktiv)',
    'none: fredag, 13. mars (Utenfor reservasjonsperioden)',
  ],
])('with a ticket valid from %s, starts at %s', async (start, first, ...days) => {
  const network = playService(() => found('13:48'));
  await open({ trip: { ...trip, earliestValidFrom: `${start}T00:00:00+01:00` } });
  const before = 'none: fredag, 6. mars (Utenfor reservasjonsperioden)';
  expect(readAloud().lines).toEqual(expect.arrayContaining([before, ...days]));
  expect(getTimes(network)).toMatchObject([{ time: `${first}T00:00:00` }, { time: `${first}T00:00:00` }]);
});

test('starts at the ticket’s first day if the backend allows more days, until another is picked', async () => {
  const texts = {
    ...{ seatReservationTextualRules: [], introductoryText: [] },
    seatReservationSeasonTicketInfo: { header: '', text: '' },
  };
  const rules = { maxActiveReservationsPerDay: 2, maxDaysInFutureAvailableForReservation: 14 };
  const network = playService(() => found('13:48'), { texts, rules });
  await open({ trip: { ...trip, earliestValidFrom: '2026-03-16T00:00:00+01:00' } });
  expect(getTimes(network).at(-1)).toMatchObject({ time: '2026-03-16T00:00:00' });
  await press('tirsdag, 17. mars');
  expect(screen.getByRole('button', { name: 'tirsdag, 17. mars' })).toBeSelected();
});

test('moves on to the new day if left open over midnight', async () => {
  const network = playService(() => found('13:48'));
  await open();
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-06T05:30:00Z'));
  await press('Bytt retning');
  expect(screen.getByRole('button', { name: 'fredag, 6. mars' })).toBeSelected();
  // On the way out, the train with a seat leaves at 07:40.
  expect(getTimes(network).slice(2)).toMatchObject([{ time: '2026-03-06T06:30:00' }, { time: '2026-03-06T07:38:00' }]);
});

test('reloads the departures on return to the app after a while', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  let next = '13:48';
  playService(() => found(next));
  await open();
  next = '15:48';
  for (const [currentState, time] of [
    ['background', '12:30'],
    ['active', '14:00'],
  ] as const) {
    await act(async () => {
      jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2026-03-05T${time}:00Z`));
      Object.assign(AppState, { currentState });
      for (const [, listener] of listen.mock.calls) listener(currentState);
    });
  }
  await act(settle);
  expect(screen.getAllByText('15:48')).toHaveLength(2);
});

test('a failure to load later trains affects no other day', async () => {
  const isThursday = (time: string) => time.startsWith('2026-03-05');
  playService(({ scrollContext, time }) =>
    scrollContext ? networkFailure() : found('13:48', isThursday(time) ? 'more' : ''),
  );
  await open();
  await press('Senere avganger');
  expect(screen.queryByText(/avganger (denne|neste) dag/)).toBeNull();
  await press('lørdag, 7. mars');
  await press('Vis avganger neste dag');
  expect(screen.getByText('8. mars', { exact: false })).toBeOnTheScreen();
});

test('later trains can be loaded again after a failure', async () => {
  let isOnline = false;
  playService(({ scrollContext }) => {
    if (!scrollContext) return found('13:48', 'more');
    return isOnline ? found('15:48') : networkFailure();
  });
  await open();
  await press('Senere avganger');
  isOnline = true;
  await press('Senere avganger');
  expect(screen.getAllByText('15:48')).toHaveLength(2);
});

test.each([
  ['can be tried again', () => press('Prøv igjen')],
  ['comes with the network', () => act(retryFailedReads)],
])('shows a failure of the return list only in that direction, and the list %s', async (_name, tryAgain) => {
  let isOnline = false;
  playService(({ from }) => (from === '100' || isOnline ? found('13:48') : networkFailure()));
  await open();
  expect(screen.queryByText('Vi fant ikke avgangene')).toBeNull();
  await press('Bytt retning');
  expect(screen.getByText('Vi fant ikke avgangene')).toBeOnTheScreen();
  isOnline = true;
  await tryAgain();
  await act(settle);
  expect(screen.getAllByText('13:48')).toHaveLength(2);
});

test.each([
  [{ status: 'FAILED_OLD_APP_VERSION' }, 'Appen må oppdateres', /for gammel til å reservere seter/],
  [{ message: 'Setekartet hviler' }, 'Vi fant ikke avgangene', 'Setekartet hviler'],
])('explains a refusal with %j and leaves the screen', async (json, title, text) => {
  playService(() => jsonResponse(json, 400));
  const { getRouteName } = await open();
  expect(screen.getAllByText(title).length).toBeGreaterThan(0);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await press('OK');
  expect(getRouteName()).toBe('Home');
});

test('asks before cancelling a seat and reloads the departures afterwards', async () => {
  let hasReservation = true;
  const legs = [legWithSeats('13:48', { reservation: { railcarId: 3, seatNumber: '12' } })];
  const reserved = departureWithSeats('13:48', { hasReservation, legs, journeyReservationId: '12' });
  playService(({ from }) =>
    from === '100' && hasReservation
      ? jsonResponse(pageOfDepartures([departureWithSeats('13:02'), reserved]))
      : found('14:02'),
  );
  const cancelled = Promise.withResolvers<void>();
  const onCancelReservation = jest.fn(async () => {
    await cancelled.promise;
    hasReservation = false;
  });
  await open({ onCancelReservation });
  expect(screen.queryByText('13:02')).toBeNull();
  expect(readAloud()).toMatchObject({
    lines: expect.arrayContaining([
      'button: Avbestill setet',
      'group: Fra Oslo S til Hamar. Setet ditt er: vogn nummer 3 sete nummer 12',
    ]),
    faults: [],
  });
  await press('Avbestill setet');
  await press('Nei, behold');
  expect(onCancelReservation).not.toHaveBeenCalled();
  await press('Avbestill setet');
  await press('Ja, avbestill');
  expect(onCancelReservation).toHaveBeenCalledWith(12, 'train 13:48');
  expect(screen.getByRole('button', { name: 'Nei, behold' })).toBeDisabled(); // the cancellation has begun
  cancelled.resolve();
  await act(settle);
  expect(screen.getAllByText('14:02')).toHaveLength(2);
});
