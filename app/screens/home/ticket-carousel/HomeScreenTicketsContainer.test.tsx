import { CommonActions } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { HomeScreenTicketsContainer } from './HomeScreenTicketsContainer';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

const season = (orderId: string, endedDaysAgo: number, more: object = {}) =>
  boughtTrip({
    orderId,
    itinerary: undefined,
    earliestValidFrom: inDays(-30 - endedDaysAgo),
    latestValidTo: inDays(-endedDaysAgo),
    seasonAndZoneTicketInformation: {
      type: 'SEASON_TICKET_STATION_BASED',
      ticketDescription: orderId,
      operator: 'Tavo',
      passengerDescription: '1 voksen',
    },
    ...more,
  });

const taxi = (tripId: string, status: string, requestedPickupTime = inDays(0)) =>
  ({ type: 'taxiTrip', tripId, from: tripId, to: 'Majorstuen', status, requestedPickupTime }) as const;

const Carousel = () => (
  <HomeScreenTicketsContainer activeTicketsAndTrips={useRouteParams<{ active: TicketListItem[] }>().active ?? []} />
);

beforeEach(() => {
  setUserId('42');
  appStore.set(userIdAtom, '42');
});
afterEach(async () => {
  clearUserId();
  await act(async () => appStore.set(userIdAtom, null));
});

test('shows an ended monthly ticket for a week, but a taxi only while it is under way', async () => {
  const network = fakeNetwork(({ url }) =>
    url.endsWith('/renewable')
      ? jsonResponse({ tickets: [], trips: [season('Mars', 3), season('Februar', 8), season('Ny', 1)] })
      : networkFailure(),
  );
  const elsewhere = { validations: [validation({ belongsTo: { belongsOn: 'OTHER_DEVICE' } })] };
  const active = [
    { ...season('Ny', 1, elsewhere), type: 'trip' },
    taxi('Frogner', 'ASSIGNED'),
    taxi('Grorud', 'FINISHED'),
    taxi('Bygdøy', 'UNASSIGNED', inDays(-0.3)),
  ] as unknown as TicketListItem[];
  await renderInStack({ Carousel }, { active });
  await waitFor(() => expect(screen.getByText('Mars')).toBeOnTheScreen());
  expect(screen.getAllByText('Ny')).toHaveLength(1);
  expect(screen.queryByText('Februar')).toBeNull();
  expect(screen.getByText('Taxien er på vei')).toBeOnTheScreen();
  expect(screen.queryByText(/^Grorud|^Bygdøy|^Flytt hit/)).toBeNull();

  await userEvent.setup().press(screen.getByRole('button', { name: 'Gjenta kjøp' }));
  const orders = network.requests.filter(({ method }) => method === 'POST');
  expect(orders.map(({ url }) => url.split('/').at(-1))).toEqual(['renew']);
});

test('shows a card for each of two season tickets of the same order', async () => {
  fakeNetwork(() => jsonResponse({ tickets: [], trips: [] }));
  const ofOrder = ['Voksenbillett', 'Barnebillett'].map((ticketDescription, index) => ({
    ...season('TWO', -20, { validations: [validation({ ticketId: String(index) })] }),
    seasonAndZoneTicketInformation: { type: 'SEASON_TICKET_STATION_BASED', ticketDescription },
    type: 'trip',
  }));
  const { navigation } = await renderInStack({ Carousel }, { active: ofOrder });
  const active = [{ ...season('Ny', -1), type: 'trip' }, ...ofOrder];
  await act(async () => navigation.dispatch(CommonActions.setParams({ active })));
  expect(screen.getAllByText(/billett$/)).toHaveLength(2);
});

test('shows a card for tickets of unknown types, too', async () => {
  fakeNetwork(() => jsonResponse({ tickets: [], trips: [] }));
  const times = { validFrom: inDays(-1), validTo: inDays(1) };
  const extension = exampleOlderTicket({ ...times, ticketType: 'SONEUTVIDELSE', stationFrom: '', zoneInfo: 'Sone 2V' });
  const information = { type: 'DOG_TICKET_ZONE_BASED', zones: ['Sone 3'] };
  const later = { ...season('Hund', -20, { seasonAndZoneTicketInformation: information }), type: 'trip' };
  await renderInStack({ Carousel }, { active: [extension, later] });
  expect(screen.getByText('Sone 2V')).toBeOnTheScreen();
  expect(screen.getByText(/Sone 3/)).toBeOnTheScreen();
});

test('still shows why a ticket couldn’t be moved here when no card is left', async () => {
  const onOther = [validation({ belongsTo: { belongsOn: 'OTHER_DEVICE' } })];
  const trip = { ...season('Ny', -1, { validations: onOther }), type: 'trip' };
  fakeNetwork(({ method }) =>
    method === 'GET'
      ? jsonResponse({ tickets: [], trips: [] })
      : jsonResponse({ message: 'Billetten er avbestilt' }, 409),
  );
  const { navigation } = await renderInStack({ Carousel }, { active: [trip] });
  const user = userEvent.setup();
  await user.press(screen.getByText('Flytt hit'));
  await user.press(screen.getAllByText('Flytt hit').at(-1) as never);
  await screen.findByText('Billetten er avbestilt');
  await act(async () => navigation.dispatch(CommonActions.setParams({ active: [] })));
  expect(screen.getByText('Billetten er avbestilt')).toBeOnTheScreen();
});
