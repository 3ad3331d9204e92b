import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { PHONES, poseAs, readAloud } from '../../../testing/readAloud';
import { renderWithApp } from '../../../testing/renderWithApp';
import { signIn } from '../../../testing/signIn';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { activeTripsAtom } from '../../../travel/trips/trips-state/activeTrips';
import { setTicketAsScanned } from '../../inspection/scan/scannedTickets';
import type { RefundOptions } from '../refunds/refundRecords';
import { RefundOptionsView } from './RefundOptionsView';
import { TicketsToCancel } from './TicketsToCancel';

const options: RefundOptions = {
  orderAmount: 129_950,
  refundAmount: 100_000,
  explanation: 'Du kan avbestille frem til avgang.',
  action: 'SHOW_REFUND_OPTIONS',
  nonRefundableItems: [{ amount: 19_950, description: 'Billett: Lavpris' }],
  nonRefundableFeeItems: [{ amount: 10_000, description: 'Gebyr' }],
  showPartialRefundInformation: false,
  currency: 'SEK',
};

const show = (trip: object, action = options.action) =>
  renderWithApp(
    <RefundOptionsView
      trip={trip as Trip}
      refundOptions={{ ...options, action }}
      onPressCancelTrip={jest.fn()}
      onPressGoBack={jest.fn()}
      customerServiceUrl="https://tavo.example"
      cancelText="Avbestill reisen"
    />,
  );

async function showAmounts(...ticketIds: string[]) {
  await show(boughtTrip({ validations: ticketIds.map((ticketId) => validation({ ticketId })) }));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  return screen.queryAllByText(/kr$|SEK/).map(({ children }) => children.join(''));
}

afterEach(() => {
  jest.restoreAllMocks();
  setLanguage('no');
});

test.each([
  ['no', ['1\u00a0299,50\u00a0kr', '- 199,50\u00a0kr', '- 100\u00a0kr', '1\u00a0000\u00a0kr']],
  ['en', ['SEK\u00a01,299.50', '- SEK\u00a0199.50', '- SEK\u00a0100', 'SEK\u00a01,000']],
] as const)('shows the amounts as the backend gave them, in the language %s', async (language, expected) => {
  setLanguage(language);
  expect(await showAmounts()).toEqual(expected);
});

test('a trip can’t be cancelled after one of its tickets was inspected', async () => {
  await setTicketAsScanned('2');
  expect(await showAmounts('1', '2')).toEqual([]);
  expect(screen.getByText('Billetten er kontrollert')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test.each(PHONES)('a screen reader reads the refund before the button to cancel: %s', async (phone) => {
  poseAs(phone);
  await showAmounts();
  expect(readAloud()).toEqual({
    lines: [
      'header: Avbestill reisen',
      'Du kan avbestille frem til avgang.',
      'Reise: Oslo S\u200b–\u200bDrammen, 1 reisende',
      'Du betalte 1\u00a0299,50\u00a0kr',
      'Dette refunderes ikke',
      'Billett: Lavpris - 199,50\u00a0kr',
      'Gebyr - 100\u00a0kr',
      'Du får tilbake 1\u00a0000\u00a0kr',
      'link: Vilkår for refusjon',
      'button: Avbestill reisen',
      'button: Nei, behold',
    ],
    faults: [],
  });
});

test.each([
  [[boughtTrip()], 'Reisen er avbestilt'],
  [[], 'Reisen kan ikke avbestilles i appen'],
])('tells a trip cancelled on another phone from one that can’t be cancelled (case %#)', async (trips, expected) => {
  signIn('42');
  fakeNetwork(() => jsonResponse({ tickets: [], trips }));
  await show(boughtTrip(), 'HIDE_CANCELLATION');
  await screen.findByText(expected);
  signIn(null);
});

test('names the other tickets of the same order, which are cancelled together', async () => {
  const season = (passengerDescription: string, orderId = 'ABC-123-DEF') => ({
    ...boughtTrip({ orderId, validations: [validation({ ticketId: passengerDescription, passengerDescription })] }),
    itinerary: undefined,
    seasonAndZoneTicketInformation: {
      type: 'SEASON_TICKET_ZONE_BASED',
      ticketDescription: 'Månedsbillett',
      zones: ['1'],
    },
  });
  const trips = [season('Voksen'), season('Barn'), season('Honnør', 'XYZ')] as never[];
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  await renderWithApp(<TicketsToCancel trip={trips[1] as never} />);
  expect(screen.getAllByText(/./).map(({ children }) => children.join(''))).toEqual([
    'Disse ble kjøpt sammen, og avbestilles sammen:',
    'Månedsbillett: 1, 1 voksen',
    'Månedsbillett: 1, 1 barn',
  ]);
});
