import { screen, waitFor } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { PHONES, poseAs, readAloud } from '../../../testing/readAloud';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Trip } from '../../../travel/trips/trip';
import { setTicketAsScanned } from '../../inspection/scan/scannedTickets';
import type { RefundOptions } from '../refunds/refundRecords';
import { RefundOptionsView } from './RefundOptionsView';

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

async function showAmounts(...ticketIds: string[]) {
  await renderWithApp(
    <RefundOptionsView
      trip={boughtTrip({ validations: ticketIds.map((ticketId) => validation({ ticketId })) }) as unknown as Trip}
      refundOptions={options}
      onPressCancelTrip={jest.fn()}
      onPressGoBack={jest.fn()}
      customerServiceUrl="https://tavo.example"
      cancelText="Avbestill reisen"
    />,
  );
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  return screen.queryAllByText(/\d/).map(({ children }) => children.join(''));
}

afterEach(() => {
  jest.restoreAllMocks();
  setLanguage('no');
});

test.each([
  ['no', ['1\u00a0299,50\u00a0kr', '- 199,50\u00a0kr', '- 100\u00a0kr', '1\u00a0000\u00a0kr']],
  ['en', ['SEK\u00a01,299.50', '- SEK\u00a0199.50', '- SEK\u00a0100', 'SEK\u00a01,000']],
] as const)('amounts stand as the backend gave them: %s', async (language, expected) => {
  setLanguage(language);
  expect(await showAmounts()).toEqual(expected);
});

test('when anybody has been inspected the trip can’t be cancelled any more', async () => {
  await setTicketAsScanned('2');
  expect(await showAmounts('1', '2')).toEqual([]);
  expect(screen.getByText('Billetten er kontrollert')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test.each(PHONES)('what comes back is heard before the trip is cancelled: %s', async (phone) => {
  poseAs(phone);
  await showAmounts();
  expect(readAloud()).toEqual({
    lines: [
      'header: Avbestill reisen',
      'Du kan avbestille frem til avgang.',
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
