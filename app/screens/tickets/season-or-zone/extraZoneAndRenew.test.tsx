import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { boughtTrip } from '../../../testing/boughtTrip';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { SeasonOrZoneTripDecoder } from '../../../travel/trips/trip';
import { ExtraZoneAndRenewContainer } from './ExtraZoneAndRenewContainer';

const HOUR = 1 / 24;
const inDays = (days: number) =>
  moment()
    .add(days * 24, 'hours')
    .toISOString();

let isHere: boolean;
let trip: Parameters<typeof ExtraZoneAndRenewContainer>[0]['trip'];
const Details = () => (
  <ExtraZoneAndRenewContainer trip={trip} navigation={{} as Navigation} isTicketOnCurrentDevice={isHere} />
);

const ZONES = { type: 'SEASON_TICKET_ZONE_BASED', isEligibleForExtraZones: true };
const STATIONS = { type: 'SEASON_TICKET_STATION_BASED', isEligibleForExtraZones: true };
const [ADD, RENEW] = ['Kjøp ekstra soner', 'Forny periodebillett'];

test.each([
  ['for zones, with days left', ZONES, [-10, 20], [ADD, RENEW, 'Gyldig til']],
  ['between stations', STATIONS, [-10, 20], ['Gyldig til', RENEW]],
  ['that ended 10 hours ago', ZONES, [-30, -10 * HOUR], ['Utløpt', RENEW]],
  ['that ended 30 hours ago', ZONES, [-30, -30 * HOUR], []],
  ['that is to begin', ZONES, [1, 31], []],
  ['for less than a day', STATIONS, [-10 * HOUR, 10 * HOUR], []],
  ['that is none, but for single rides', { type: 'SINGLE_TICKET_ZONE_BASED' }, [-1, 20], []],
] as const)('offers the right actions for a season ticket %s', async (_name, information, [from, to], expected) => {
  const decoded = SeasonOrZoneTripDecoder.decode(
    boughtTrip({
      itinerary: undefined,
      seasonAndZoneTicketInformation: information,
      earliestValidFrom: inDays(from),
      latestValidTo: inDays(to),
    }),
  );
  if (!decoded.isOk) throw new Error(decoded.error);
  trip = { ...decoded.value, type: 'trip' };
  isHere = false;
  await renderInStack({ Details });
  await act(settle);
  const texts = screen.queryAllByText(/./).map(({ children }) => children.join(''));
  expect(texts).toEqual(expected.map((text) => expect.stringContaining(text)));
  // The ticket is on another phone. While it is valid, it must be moved here first.
  for (const button of screen.queryAllByRole('button')) (to < 0 ? expect(button) : expect(button).not).toBeEnabled();
});
