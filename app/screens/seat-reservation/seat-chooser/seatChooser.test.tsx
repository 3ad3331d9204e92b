import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { departureWithSeats, legWithSeats } from '../../../testing/departureWithSeats';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { postFromPage as send } from '../../../testing/reactNativeWebview';
import { readAloud } from '../../../testing/readAloud';
import { renderInStack } from '../../../testing/renderInStack';
import { journeyReservation } from '../../../testing/seatReservations';
import { settle } from '../../../testing/settle';
import { SeatChooserScreen } from './SeatChooserScreen';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => {
  setLanguage('no');
  setUserId('42');
});
afterEach(() => {
  clearUserId();
  jest.useRealTimers();
});

const ticket = (journeyType: string) =>
  boughtTrip({
    itinerary: undefined,
    validations: [validation({ ticketId: '900300', journey: { journeyType } })],
    seasonAndZoneTicketInformation: { type: 'SEASON_TICKET_STATION_BASED', fromId: '100', toId: '200' },
  });

async function open(params: object = {}) {
  const onSeatReserved = jest.fn(async () => {});
  const view = await renderInStack({ Home: () => null, SeatChooserScreen });
  const usual = {
    leg: legWithSeats('13:48'),
    itinerary: departureWithSeats('13:48'),
    trip: ticket('SEASON_STATION'),
    direction: 'from',
    onSeatReserved,
  };
  await act(() => view.navigation.navigate('SeatChooserScreen', { ...usual, ...params }));
  await act(settle);
  return { ...view, onSeatReserved };
}

const post = (message: object) =>
  act(async () => {
    send(message);
    await settle();
  });
const seat = (seatNumber: number) => ({ carNumber: 3, seatNumber, carType: '', compartmentNumber: 0 });
const confirm = (...selectedSeats: object[]) => post({ ok: true, seatUpdate: false, selectedSeats });

test('reserves the first of the chosen seats, with the stations swapped on the way back', async () => {
  const network = fakeNetwork();
  const { onSeatReserved, getRouteName } = await open();
  await confirm();
  await fireEvent.press(screen.getByRole('button', { name: 'Ok' })); // no seat was chosen
  await post({ ok: true, selectedSeats: [seat(11)] }); // not said to be a confirmation
  expect(network.requests).toEqual([]);
  await confirm(seat(12), seat(13));
  expect(network.requests.map(({ body }) => body)).toEqual([
    {
      ticketId: '900300',
      departureStationCode: '200',
      arrivalStationCode: '100',
      departureTime: '2026-03-05T13:48:00+01:00',
      seatReservations: [{ legIdentifier: 'train 13:48', seatSpecification: { car: 3, seatNumber: 12 } }],
    },
  ]);
  expect(onSeatReserved).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Setet er reservert')).toBeOnTheScreen();
  await waitFor(() => expect(getRouteName()).toBe('Home'));
});

test.each([
  ['the real time of a late first train', '13:48', '13:57'],
  ['the scheduled time of the next one', '15:10', '15:10'],
])('names %s', async (_name, time, spoken) => {
  fakeNetwork();
  const itinerary = departureWithSeats('13:48', { departureRealTime: '2026-03-05T13:57:00+01:00' });
  await open({ leg: legWithSeats(time), itinerary });
  expect(readAloud().lines.at(-1)).toMatch(new RegExp(`Hamar ${spoken}$`));
});

test('confirms a reservation after a few seconds even if the list can’t be reloaded', async () => {
  fakeNetwork();
  await open({ onSeatReserved: () => new Promise(() => {}) });
  jest.useFakeTimers();
  await act(async () => {
    send({ ok: true, seatUpdate: false, selectedSeats: [seat(12)] });
    await jest.advanceTimersByTimeAsync(4000);
  });
  expect(screen.queryByText('Setet er reservert')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(screen.getByText('Setet er reservert')).toBeOnTheScreen();
});

test.each([
  ['counts', '42', 1],
  ['tells nothing to whoever is there by then', '43', 0],
])('a late answer to the reservation %s', async (_name, userId, count) => {
  let answer = () => {};
  fakeNetwork(({ method }) =>
    method === 'GET' ? networkFailure() : new Promise((resolve) => (answer = () => resolve(jsonResponse({})))),
  );
  const { onSeatReserved } = await open();
  jest.useFakeTimers();
  await act(async () => {
    send({ ok: true, seatUpdate: false, selectedSeats: [seat(12)] });
    await jest.advanceTimersByTimeAsync(31_000);
  });
  expect(screen.getByText('Vi har ikke fått svar ennå')).toBeOnTheScreen();
  setUserId(userId);
  await act(async () => {
    answer();
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(screen.queryAllByText('Setet er reservert')).toHaveLength(count);
  expect(onSeatReserved).toHaveBeenCalledTimes(count);
});

test.each([
  ['the answer is lost', {}, networkFailure, 1, 'Vi har ikke fått svar ennå'],
  ['somebody else was faster', {}, () => jsonResponse({ message: 'Setet er tatt' }, 409), 1],
  ['the ticket isn’t between two stations', { trip: ticket('ZONE') }, () => jsonResponse({}), 0],
])('shows an error and a way back to the departures if %s', async (_name, params, answer, count, title = '') => {
  const network = fakeNetwork(answer);
  const { onSeatReserved } = await open(params);
  await confirm(seat(12));
  expect(screen.getByText(title || 'Vi fikk ikke reservert setet')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Tilbake til avgangene' })).toBeOnTheScreen();
  expect(onSeatReserved).toHaveBeenCalledTimes(count);
  expect(network.requests.filter(({ method }) => method === 'POST')).toHaveLength(count);
});

test.each([
  ['is no failure when the seat is there', 3, 'Setet er reservert'],
  ['is one when the seat is in another car', 5, 'Vi fikk ikke reservert setet'],
])('a lost answer to the reservation %s', async (_name, carNumber, title) => {
  const journeyReservations = [journeyReservation(7, '2026-03-05T13:48:00')];
  fakeNetwork(({ method }) => (method === 'GET' ? jsonResponse({ data: { journeyReservations } }) : networkFailure()));
  await open();
  await confirm({ ...seat(12), carNumber });
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test('lets the traveller choose a seat again after their login ended meanwhile', async () => {
  let answer = () => {};
  const network = fakeNetwork(() => new Promise((resolve) => (answer = () => resolve(jsonResponse({})))));
  await open();
  await confirm(seat(12));
  clearUserId();
  await act(async () => {
    answer();
    await settle();
  });
  expect(screen.queryByText('Setet er reservert')).toBeNull();
  setUserId('42');
  network.answer = () => jsonResponse({});
  await confirm(seat(13));
  expect(screen.getByText('Setet er reservert')).toBeOnTheScreen();
});

test('lets the backend choose a seat if the map fails', async () => {
  const network = fakeNetwork();
  await open();
  await post({ ok: false, error: { json: {} } });
  await fireEvent.press(screen.getByRole('button', { name: 'Velg sete for meg' }));
  await act(settle);
  expect(network.requests).toMatchObject([{ body: { seatReservations: [{ seatSpecification: null }] } }]);
});
