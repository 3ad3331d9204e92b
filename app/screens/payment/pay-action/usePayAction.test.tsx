import { useRoute } from '@react-navigation/native';
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { markOrderDone } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getPayButtonText } from './getPayButtonText';
import { usePayAction } from './usePayAction';

const openCheckout = jest.fn();
const openReceipt = jest.fn();
let lastOrder = 0;

function Summary() {
  const { order, hasReceipt } = useRoute().params as { order: BookingDetails; hasReceipt?: boolean };
  const { handlePayInitiated } = usePayAction();
  const { showAlert } = useAlertState();
  const pay = () => {
    void handlePayInitiated(order, {
      prepare: async () => order,
      showNewPrice: () => {},
      openCheckout,
      ...(hasReceipt && { openReceipt }),
      onFailure: (error, defaultText) => showAlert({ error, defaultText }),
    });
  };
  return (
    <>
      <Text onPress={pay}>{getPayButtonText(order)}</Text>
      <Alert />
    </>
  );
}
const Home = () => <Text>Hjem</Text>;
const Other = () => null;

async function press(total: number, answer: Partial<BookingDetails> = {}, confirmation = jsonResponse({})) {
  lastOrder += 1;
  const id = `pay-action-${lastOrder}`;
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/confirm-zero-payment')) return confirmation.clone();
    return jsonResponse(url.endsWith('/related-ids') ? { id, itineraryIds: [] } : { id, status: 'NEW' });
  });
  const order = { ...toOrderAnswer(id, { legs: [{ id: 'leg' }], total }), ...answer } as unknown as BookingDetails;
  const view = await renderInStack({ Summary, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home }, { order });
  const button = view.getByText(total === 0 ? 'Bestill' : 'Til betaling');
  await fireEvent.press(button);
  await fireEvent.press(button);
  return { ...view, countConfirmed: () => network.requests.filter(({ url }) => url.endsWith('-zero-payment')).length };
}

beforeEach(() => jest.clearAllMocks());

test.each([
  [true, 'adyen'],
  [undefined, 'entur'],
])('an order with useNewCheckout %s is paid by %s', async (useNewCheckout, kind) => {
  await press(1, { useNewCheckout });
  expect(openCheckout).toHaveBeenCalledWith(kind);
});

test('confirms a free order once, without a checkout, and returns home', async () => {
  const { findByText, countConfirmed } = await press(0, { useNewCheckout: true });
  await findByText('Hjem');
  expect(countConfirmed()).toBe(1);
  expect(openCheckout).not.toHaveBeenCalled();
});

test('shows why a confirmation was refused and stays on the screen', async () => {
  const { findByText, getRouteName } = await press(0, {}, jsonResponse({ message: 'Avgangen er utsolgt' }, 409));
  await findByText('Avgangen er utsolgt');
  await waitFor(() => expect(getRouteName()).toBe('Summary'));
});

test('confirms a free order again after a lost answer, without a checkout', async () => {
  let isInTunnel = true;
  fakeNetwork(({ url }) => {
    if (isInTunnel) return networkFailure();
    return url.endsWith('/related-ids') ? jsonResponse({ id: 'tunnel', itineraryIds: [] }) : jsonResponse({});
  });
  const order = toOrderAnswer('tunnel', { legs: [{ id: 'leg' }], total: 0 });
  const view = await renderInStack({ Summary, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home }, { order });
  for (const _press of [1, 2]) {
    await fireEvent.press(view.getByText('Bestill'));
    await view.findByText(/^Vi vet ikke om bestillingen gikk gjennom/);
    await fireEvent.press(view.getByText('OK'));
  }
  isInTunnel = false;
  await fireEvent.press(view.getByText('Bestill'));
  await view.findByText('Hjem');
  expect(openCheckout).not.toHaveBeenCalled();
  markOrderDone('tunnel');
});

test.each([true, false])(
  'a flex ticket ride ends at its receipt if the traveller stays, otherwise at home: %s',
  async (stays) => {
    let confirm: (() => void) | undefined;
    fakeNetwork(({ url }) =>
      url.endsWith('/confirm-zero-payment')
        ? new Promise((resolve) => {
            confirm = () => resolve(jsonResponse({}));
          })
        : jsonResponse({ id: 'ride', itineraryIds: [] }),
    );
    const order = toOrderAnswer(`ride-${stays}`, { legs: [{ id: 'leg' }], total: 0 });
    const screens = { Summary, Other, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home };
    const { getByText, findByText, navigation } = await renderInStack(screens, { order, hasReceipt: true });
    await fireEvent.press(getByText('Bestill'));
    await waitFor(() => expect(confirm).toBeDefined());
    if (!stays) await act(() => navigation.navigate('Other'));
    await act(async () => confirm?.());
    if (stays) await waitFor(() => expect(openReceipt).toHaveBeenCalledTimes(1));
    else await findByText('Hjem');
    expect(openReceipt).toHaveBeenCalledTimes(stays ? 1 : 0);
  },
);
