import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { departureWithSeats, legWithSeats } from '../../../../testing/departureWithSeats';
import { readAloud } from '../../../../testing/readAloud';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { ItineraryWithSeatReservation } from '../../../../travel/seat-reservations/itineraryWithReservations';
import { DepartureListItemWithSeatReservation } from './DepartureListItemWithSeatReservation';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => {
  setLanguage('no');
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-05T12:25:00Z'));
});
afterEach(() => jest.restoreAllMocks());

const draw = (time: string, more: object) =>
  renderWithApp(
    <DepartureListItemWithSeatReservation
      itinerary={departureWithSeats(time, more) as unknown as ItineraryWithSeatReservation}
      onCancelReservation={() => {}}
      navigateToSeatMap={() => {}}
    />,
  );
const getTexts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

const trains = (...times: string[]) => times.map((time) => legWithSeats(time));
const held = { railcarId: 3, seatNumber: 12 };

test.each([
  ['one train', { legs: trains('14:00') }, ['RE10'], ['1 bytte', '2 bytter']],
  ['a change', { legs: trains('14:00', '15:00'), numberOfTransfers: 1 }, ['1 bytte'], ['RE10', '2 bytter']],
  ['a change on foot', { legs: trains('14:00', '15:00'), numberOfTransfers: 2 }, [], ['RE10', '2 bytter']],
  ['three trains', { legs: trains('14:00', '15:00', '16:00'), numberOfTransfers: 2 }, ['2 bytter'], ['RE10']],
  ['long names', { from: 'Lillestrøm', to: 'Lillestrøm' }, ['Lillestrøm', 'Lillestr…'], []],
  ['one stop', { numberOfStops: 1 }, ['1 stopp'], []],
  ['no stop', { numberOfStops: 0 }, ['Ingen stopp'], []],
  ['a late train', { departureRealTime: '2026-03-05T14:04:00+01:00' }, ['14:04', '14:00'], []],
  [
    'another seat that day',
    { reservationStatus: 'MAX_ONE_RESERVATION_PER_DIRECTION_PER_DAY' },
    ['Avbestill din reservasjon for å endre til denne avgangen'],
    ['Reserver sete'],
  ],
  ['a reason of its own', { reservationStatus: 'FULL' }, ['Ingen setereservasjon for denne avgangen.'], []],
  [
    'a walk and a local train',
    {
      legs: [
        legWithSeats('14:00', { transportType: 'WALK', bookable: false }),
        legWithSeats('15:00', { bookable: false }),
      ],
    },
    ['Til fots', 'Ingen faste plasser'],
    ['Reserver sete'],
  ],
])('shows a departure with %s', async (_name, more, shown, hidden) => {
  await draw('14:00', more);
  expect(getTexts()).toEqual(expect.arrayContaining(shown));
  for (const text of hidden) expect(getTexts()).not.toContain(text);
  expect(readAloud().faults).toEqual([]);
});

test('names one time where the train is punctual, as at the end of a late journey', async () => {
  await draw('14:00', { departureRealTime: '2026-03-05T14:04:00+01:00', arrivalRealTime: '2026-03-05T14:00:00+01:00' });
  expect(readAloud().lines[0]).toBe('group: Oslo S 14:04 (14:00 etter ruten), Hamar 14:00, 3 stopp');
});

test.each([
  ['before departure', '14:00', {}, ['Avbestill', 'Vogn 3, sete 12'], ['Kan ikke avbestilles etter avgang']],
  [
    'after departure',
    '13:00',
    {},
    ['Vogn 3, sete 12', 'Kan ikke avbestilles etter avgang'],
    ['Avbestill', 'Reserver sete'],
  ],
  ['after departure, where that is allowed', '13:00', { cancellableAfterDeparture: true }, ['Avbestill'], []],
  [
    'whose journey has no number to cancel it by',
    '14:00',
    { journeyReservationId: undefined },
    ['Vogn 3, sete 12'],
    ['Avbestill', 'Kan ikke avbestilles etter avgang'],
  ],
])('shows a reserved seat %s', async (_name, time, more, shown, hidden) => {
  const legs = [legWithSeats(time, { reservation: held })];
  await draw(time, { hasReservation: true, reservationStatus: 'OTHER', journeyReservationId: 12, legs, ...more });
  expect(getTexts()).toEqual(expect.arrayContaining(shown));
  for (const text of hidden) expect(getTexts()).not.toContain(text);
});
