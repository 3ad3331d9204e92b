import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { checkOrderStatus } from '../../../travel/orders/checkOrderStatus';
import { keepOrder, markOrderDone, markOrderFoundPaid, OrderKind } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { Purchase } from './Purchase';
import { PurchaseDrawer } from './PurchaseDrawer';
import { usePurchase } from './usePurchase';

// Stands in for the payment drawer, which has tests of its own: a press pays, a long press closes it, and a screen
// reader's tap reports that no money has come.
jest.mock('../../payment/drawer/PaymentDrawerEntur', () => ({
  PaymentDrawerEntur: (props: Record<string, () => void>) => {
    const { isVisible, bookingId, onSuccess, onUnpaid, onClose, onModalHide } = props;
    const { Text } = jest.requireActual('react-native');
    const close = () => {
      onClose?.();
      onModalHide?.();
    };
    const text = `${isVisible ? 'Betal' : 'Venter på'} ${bookingId}`;
    return <Text {...{ onPress: onSuccess, onLongPress: close, onAccessibilityTap: onUnpaid }}>{text}</Text>;
  },
}));

const Home = () => <Text>Hjem</Text>;

let lastOrder = 0;

let shop: { purchase: Purchase; onBoughtForOthers: () => void; onFailure?: () => void };
let pay: (changes?: Partial<Purchase>) => Promise<void>;

function Shop() {
  const state = usePurchase({ onBoughtForOthers: shop.onBoughtForOthers });
  pay = (changes) => state.pay({ ...shop.purchase, ...changes });
  return (
    <>
      <Text>{`${state.getPrice(shop.purchase)}${state.isBusy ? ' …' : ''}`}</Text>
      <Text>{`Sone 2: ${state.getPrice({ ...shop.purchase, ticket: 'Sone 2' })}`}</Text>
      <PurchaseDrawer drawer={state.drawer} />
      <Alert />
    </>
  );
}

interface Options {
  /** The price of each new order, in øre. */
  costs?: number;
  /** The status of each order. */
  status?: string | null;
  onBoughtForOthers?: () => void;
}

async function open({ costs = 4200, status = 'NEW', onBoughtForOthers = () => {} }: Options = {}) {
  const created: string[] = [];
  const network = fakeNetwork(({ url }) => {
    if (url.endsWith('/related-ids')) return jsonResponse({ id: '1', itineraryIds: [] });
    if (url.endsWith('/confirm-zero-payment') && status) return jsonResponse({});
    return status ? jsonResponse({ status }) : networkFailure();
  });
  const createOrder = async () => {
    lastOrder += 1;
    created.push(`order-${lastOrder}`);
    return toOrderAnswer(`order-${lastOrder}`, { total: costs }) as unknown as BookingDetails;
  };
  shop = { purchase: { kind: OrderKind.ZONE_TICKET, ticket: 'Sone 1', price: 4200, createOrder }, onBoughtForOthers };
  const view = await renderInStack({ Shop, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home });
  const press = (changes?: Partial<Purchase>) => act(() => pay(changes));
  return { ...view, created, network, press };
}

beforeEach(async () => {
  await setUserProfileState({ firstName: 'Kari' } as UserProfile);
  appStore.set(userIdAtom, '7');
});
afterEach(async () => {
  await clearLoginState();
  appStore.set(userIdAtom, null);
});

test('creates one order on two presses and returns home after the payment', async () => {
  const { created, press, getByText, findByText } = await open();
  await act(async () => {
    await Promise.all([press(), press()]);
  });
  expect(created).toHaveLength(1);
  await fireEvent.press(getByText(`Betal ${created[0]}`));
  await findByText('Hjem');
});

test('returns home if a payment goes through after its drawer was closed', async () => {
  const { created, press, getByText, findByText } = await open();
  await press();
  keepOrder({ orderId: created[0] ?? '', kind: OrderKind.ZONE_TICKET, travelTimes: [] });
  await fireEvent(getByText(`Betal ${created[0]}`), 'longPress');
  await fireEvent.press(getByText(`Venter på ${created[0]}`));
  await findByText('Hjem');
  markOrderDone(created[0] ?? '');
});

test('shows a changed price first and opens the payment on the next press', async () => {
  const { created, press, getByText, queryByText } = await open({ costs: 5100 });
  await press();
  expect(queryByText(/^Betal/)).toBeNull();
  getByText('5100');
  getByText('Sone 2: 4200'); // another ticket keeps its price
  await press();
  getByText(`Betal ${created[1]}`);
});

test('confirms an order that turns out to cost nothing without a payment', async () => {
  const { created, network, press, findByText } = await open({ costs: 0 });
  await press({ price: 0 });
  await findByText('Hjem');
  expect(network.requests.map(({ url }) => url).find((url) => url.endsWith('/confirm-zero-payment'))).toContain(
    created[0],
  );
});

test('neither orders again nor charges for a free ticket whose confirmation was lost', async () => {
  const { created, network, press, getByRole, findByText, queryByText } = await open({ costs: 0, status: null });
  for (const _press of [1, 2]) {
    await press({ price: 0 });
    await fireEvent.press(getByRole('button', { name: 'OK' }));
    expect(queryByText(/^Betal/)).toBeNull();
  }
  network.answer = () => jsonResponse({ id: '1', itineraryIds: [], status: 'COMPLETED' });
  await press({ price: 0 });
  await findByText('Hjem');
  expect(created).toHaveLength(1);
  markOrderDone(created[0] ?? '');
});

test('returns home without a press once a lost confirmation is found to have worked', async () => {
  const { created, press, findByText } = await open({ costs: 0, status: null });
  await press({ price: 0 });
  await act(async () => markOrderFoundPaid(created[0] ?? ''));
  await findByText('Hjem');
  markOrderDone(created[0] ?? '');
});

test('shows the backend’s reason for a failure, or the app’s own, and enables the button', async () => {
  const { press, getByText, getByRole } = await open();
  const refuse = (error: unknown) => press({ createOrder: () => Promise.reject(error) });
  await refuse({ json: { message: 'Du har allerede en billett' } });
  getByText('Du har allerede en billett');
  await fireEvent.press(getByRole('button', { name: 'OK' }));
  await refuse({ json: {} });
  getByText(/Noe gikk galt da vi skulle lage din ordre/);
  getByText('4200');
});

test('lets the traveller send a ticket that was bought for somebody else', async () => {
  const onBoughtForOthers = jest.fn();
  const { created, press, getByText, queryByText } = await open({ onBoughtForOthers });
  await press({ isForOthers: true });
  await fireEvent.press(getByText(`Betal ${created[0]}`));
  expect(onBoughtForOthers).toHaveBeenCalledWith(expect.objectContaining({ id: created[0] }));
  expect(queryByText('Hjem')).toBeNull();
});

test.each([
  ['says nothing', null, {}, 1],
  ['is paid', 'PAID', {}, 1],
  ['isn’t paid', 'NEW', {}, 2],
  ['says nothing, but for other zones', null, { ticket: 'Sone 2' }, 2],
  ['may still be paid in Vipps', 'INITIATED', {}, 1],
])('creates no second order if the first may be paid: the order %s', async (_name, status, changes, orders) => {
  const { created, press, unmount } = await open();
  await press();
  keepOrder({ orderId: created[0] ?? '', kind: OrderKind.ZONE_TICKET, travelTimes: [] });
  await unmount(); // leaving the screen forgets nothing
  const next = await open({ status });
  await next.press(changes);
  expect(created.length + next.created.length).toBe(orders);
  await waitFor(() => next.getByText(`Betal ${orders === 1 ? created[0] : next.created[0]}`));
  markOrderDone(created[0] ?? '');
});

test('replaces an earlier order that turns out unpaid with one for the current choice', async () => {
  const { created, network, press, getByText, findByText } = await open({ status: null });
  await press();
  const [first = ''] = created;
  keepOrder({ orderId: first, kind: OrderKind.ZONE_TICKET, travelTimes: [] });
  await fireEvent(getByText(`Betal ${first}`), 'accessibilityTap'); // the order still matches the choice, so it is kept
  expect(created).toHaveLength(1);
  await fireEvent(getByText(`Betal ${first}`), 'longPress');
  await press();
  expect(created).toHaveLength(1);
  for (const status of ['INITIATED', 'NEW']) {
    network.answer = () => jsonResponse({ status });
    await act(() => checkOrderStatus(first)); // the payment checks the status too
    expect(created).toHaveLength(1); // while Vipps is open, another order could be paid beside it
    await fireEvent(getByText(`Betal ${first}`), 'accessibilityTap');
  }
  await findByText(`Betal ${created[1]}`);
  markOrderDone(first);
});

test('enables the button if an earlier order turns out unpaid and a new one fails', async () => {
  const { created, network, press, getByText, getByRole } = await open({ status: null });
  await press();
  const [first = ''] = created;
  keepOrder({ orderId: first, kind: OrderKind.ZONE_TICKET, travelTimes: [] });
  await fireEvent(getByText(`Betal ${first}`), 'longPress');
  await press({ createOrder: () => Promise.reject({ json: {} }) });
  network.answer = () => jsonResponse({ status: 'NEW' });
  await act(() => checkOrderStatus(first));
  await fireEvent(getByText(`Betal ${first}`), 'accessibilityTap');
  await fireEvent.press(getByRole('button', { name: 'OK' }));
  getByText('4200');
  markOrderDone(first);
});

test('creates a new order if the earlier one has been found paid', async () => {
  const { created, press, getByText } = await open({ status: 'PAID' });
  await press();
  keepOrder({ orderId: created[0] ?? '', kind: OrderKind.ZONE_TICKET, travelTimes: [] });
  markOrderFoundPaid(created[0] ?? '');
  await press();
  getByText(`Betal ${created[1]}`);
  markOrderDone(created[0] ?? '');
});

test('loads the payment methods while the order is being created', async () => {
  appStore.set(userIdAtom, '8'); // a traveller whose payment methods haven't been loaded yet
  const { network, press } = await open();
  const { createOrder } = shop.purchase;
  let asked: string[] = [];
  await press({
    createOrder: async () => {
      await new Promise((resolve) => setTimeout(resolve, 50));
      asked = network.requests.map(({ url }) => url);
      return createOrder();
    },
  });
  expect(asked).toEqual([expect.stringContaining('payment-methods')]);
});
