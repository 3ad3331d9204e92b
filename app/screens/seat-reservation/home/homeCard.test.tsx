import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { readAloud } from '../../../testing/readAloud';
import { renderInStack } from '../../../testing/renderInStack';
import { journeyReservation, reservedLeg } from '../../../testing/seatReservations';
import { settle } from '../../../testing/settle';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { SeatReservationHomeCard } from './SeatReservationHomeCard';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
beforeEach(() => {
  setUserId('42');
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-05T12:25:00Z'));
});
afterEach(() => {
  clearUserId();
  jest.restoreAllMocks();
});

const trip = {
  ...boughtTrip({
    itinerary: undefined,
    latestValidTo: '2026-03-08T14:00:00+01:00',
    validations: [validation({ journey: { journeyType: 'SEASON_STATION' } })],
  }),
  seasonAndZoneTicketInformation: { from: 'Oslo S', to: 'Hamar' },
} as unknown as SeasonOrZoneTrip;

const Home = () => <SeatReservationHomeCard trip={trip} navigation={useNavigation()} />;

const today = journeyReservation(1, '2026-03-05T13:48:00');
const tomorrow = journeyReservation(2, '2026-03-06T13:48:00');
const overMidnight = journeyReservation(3, '2026-03-05T23:00:00', {
  legs: [reservedLeg('2026-03-05T23:00:00', { reservation: undefined }), reservedLeg('2026-03-06T00:10:00')],
});
const TODAY = 'button: I dag kl.\u00A013:48, Vogn 3 | Sete 12';

test('shows no number of reserved seats if the reservations can’t be loaded', async () => {
  fakeNetwork(networkFailure);
  await renderInStack({ Home });
  await act(settle);
  expect(readAloud().lines).toEqual(['button: Setereservasjon. Oslo S Hamar. 3 dager igjen. Velg avgang']);
});

test.each([
  ['none', [], 0, []],
  ['one, and one for tomorrow', [tomorrow, today], 1, [TODAY]],
  ['only one for tomorrow', [tomorrow], 0, []],
  ['two, one of them over midnight', [today, overMidnight], 2, [`${TODAY} I morgen kl.\u00A000:10, Vogn 3 | Sete 12`]],
])('shows the seats reserved for today: %s', async (_name, journeyReservations, count, seats) => {
  let answer = () => {};
  fakeNetwork(
    () =>
      new Promise((resolve) => {
        answer = () => resolve(jsonResponse({ data: { journeyReservations } }));
      }),
  );
  await renderInStack({ Home });
  await act(settle);
  expect(screen.queryByRole('button')).toBeNull(); // still loading
  answer();
  await act(settle);
  const card = `Setereservasjon. Oslo S Hamar. 3 dager igjen. ${count}/2 seter reservert i dag. Velg avgang`;
  expect(readAloud()).toEqual({ lines: [`button: ${card}`, ...seats], faults: [] });
});
