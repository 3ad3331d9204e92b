import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Text } from 'react-native';
import { Alert } from '../../components/dialogs/Alert';
import { appStore } from '../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { renderWithApp } from '../../testing/renderWithApp';
import { seasonTicketOrder } from '../../testing/seasonTicketOrder';
import { settle } from '../../testing/settle';
import { signIn } from '../../testing/signIn';
import { BookingDetailsDecoder } from '../../travel/orders/orderRecords';
import { NO_TICKETS_AND_TRIPS } from '../../travel/trips/ticketListItem';
import type { Trip } from '../../travel/trips/trip';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';
import { OrderSummarySeasonTicket } from './OrderSummarySeasonTicket';
import { RepeatPurchaseScreen } from './RepeatPurchaseScreen';

jest.mock('react-native-date-picker', () => ({ __esModule: true, default: () => null }));

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-03-05T12:25:00Z'), advanceTimers: true });
});
afterEach(() => jest.useRealTimers());

const toOrder = (...given: Parameters<typeof seasonTicketOrder>) => {
  const decoded = BookingDetailsDecoder.decode(seasonTicketOrder(...given));
  if (!decoded.isOk) throw new Error(decoded.error);
  return decoded.value;
};

const seat = { supplementType: 'SEAT_RESERVATION', description: 'Fast sete' };
const zone = { supplementType: 'ZONE_SUPPLEMENT', description: 'Vovav Sone 1' };

test.each([
  ['has begun', {}, ['30 dager periodebillett', '13:25 (nå)', 'Sone 1', 'Voksen']],
  [
    'begins later, between two stations',
    { validFrom: '2026-03-06T08:00:00', zoneData: { from: 'Oslo S', to: 'Ski' } },
    ['30 dager periodebillett', '6. mar, kl.\u00A008:00', 'Oslo S', 'Ski', 'Voksen'],
  ],
  [
    'has more to it, and nobody’s name',
    { description: '30-dagersbillett', supplementProducts: [zone, seat], priceOptions: [{ amountInOere: 1 }] },
    ['30-dagersbillett', '13:25 (nå)', 'Sone 1', 'Fast sete', 'Vovav Sone 1'],
  ],
  [
    'is for two travellers, with a zone that was added on the way',
    {
      zoneData: { from: 'Sone 1', to: 'Sone 12', description: 'Sone 1, Sone 2V, Sone 12' },
      selectedViaZoneIds: ['2V'],
      priceOptions: [{ details: [{ passengerCategory: 'Voksen' }, { passengerCategory: 'Barn' }] }],
    },
    ['30 dager periodebillett', '13:25 (nå)', 'Sone 1, Sone 2V, Sone 12', '1 voksen, 1 barn'],
  ],
])('summarises a ticket that %s', async (_name, product, expected) => {
  const [ordered] = toOrder('1', product).periodTickets;
  await renderWithApp(<OrderSummarySeasonTicket product={ordered ?? {}} />);
  const texts = screen.getAllByText(/./).map(({ children }) => children.join(''));
  expect(texts.filter((text) => text !== 'Endre')).toEqual(expected);
});

const Front = () => <Text>Forside</Text>;
const RepeatPurchase = () => (
  <>
    <RepeatPurchaseScreen />
    <Alert />
  </>
);

test('creates a new order for a new start, and goes back if that fails', async () => {
  const answers = [jsonResponse({ id: 'N2' }), jsonResponse(seasonTicketOrder('N2', {}, 95_000))];
  const { requests } = fakeNetwork(() => answers.shift() ?? jsonResponse({ message: 'Stengt' }, 500));
  const { navigation, getRouteName } = await renderInStack({
    Front,
    RepeatPurchase,
  });
  const params = { bookingDetails: toOrder('N1'), type: 'SEASON_TICKET', enturOrderId: 'E1', saleSystem: 'ENTUR' };
  await act(() => navigation.navigate('RepeatPurchase', params));
  const change = async () => {
    await fireEvent.press(await screen.findByRole('button', { name: 'Endre starttidspunkt' }));
    await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  };
  await change();
  await screen.findByText('Totalt: 950 kr');
  expect(requests[0]?.body).toMatchObject({ orderId: 'E1', validFrom: '2026-03-05T13:25:00', saleSystem: 'ENTUR' });
  await change();
  await screen.findByText('Stengt');
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(getRouteName()).toBe('Front');
});

test('warns before the payment if the ticket was already renewed elsewhere, even if the old one loads late', async () => {
  const hold = (earliestValidFrom: string, latestValidTo: string) => {
    const seasonAndZoneTicketInformation = { type: 'SEASON_TICKET_ZONE_BASED', zones: ['Sone 1'] };
    const externalReferences = [{ id: 'E1' }];
    return { orderId: '1', earliestValidFrom, latestValidTo, externalReferences, seasonAndZoneTicketInformation };
  };
  let answerLate = () => {};
  fakeNetwork(({ url }) =>
    url.endsWith('/renewable')
      ? new Promise((resolve) => {
          const trips = [hold('2026-02-01T12:00:00Z', '2026-03-03T12:00:00Z')];
          answerLate = () => resolve(jsonResponse({ trips, tickets: [] }));
        })
      : networkFailure(),
  );
  signIn('42');
  const trips = [{ ...hold('2026-03-03T12:00:00Z', '2026-04-02T12:00:00Z'), type: 'trip' } as Trip];
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  const params = { bookingDetails: toOrder('N1'), type: 'SEASON_TICKET', enturOrderId: 'E1' };
  await renderInStack({ RepeatPurchase }, params);
  await act(async () => {
    answerLate();
    await settle();
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Til betaling' }));
  await screen.findByText('Du har allerede en periodebillett for disse dagene.');
});
