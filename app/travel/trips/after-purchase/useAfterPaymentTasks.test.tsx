import { renderHook } from '@testing-library/react-native';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { host } from '../../../platform/host';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { OrderKind } from '../../orders/keptOrders';
import type { BookingDetails } from '../../orders/orderRecords';
import { awaitedTicketsAtom, awaitTicket, lastPurchasedTripPlaceholderState } from './awaitedTickets';
import { useAfterPaymentTasks } from './useAfterPaymentTasks';

const HOME = [
  'BottomTabNavigator',
  { screen: 'HomeScreenStack', params: { screen: 'HomeScreen', pop: true, initial: false } },
  { pop: true },
];

afterEach(() => jest.useRealTimers());

test.each([
  ['known', () => jsonResponse({ id: 'A', enturId: 'E', dinteroOrderId: 'D', itineraryIds: [] }), 'D', 'E'],
  ['lost', () => jsonResponse({}, 500), 'A', undefined],
  ['late', () => new Promise<Response>(() => {}), 'A', undefined],
])('opens the home screen with a placeholder if the related IDs are %s', async (_name, answer, dintero, entur) => {
  jest.useFakeTimers();
  fakeNetwork(answer);
  appStore.set(userIdAtom, '7');
  appStore.set(awaitedTicketsAtom, []);
  awaitTicket({ orderId: 'A', kind: OrderKind.JOURNEY, travelTimes: [] });
  const { result } = await renderHook(useAfterPaymentTasks);
  const navigation = { navigate: jest.fn() } as unknown as Navigation;
  const closeDrawer = jest.fn();
  // An order without its tickets makes the rest fail.
  result.current.performAfterPaymentTasks(navigation, closeDrawer, { id: 'A' } as BookingDetails);
  await jest.advanceTimersByTimeAsync(3000);
  expect(closeDrawer).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).toHaveBeenCalledWith(...HOME);
  const placeholder = appStore.get(lastPurchasedTripPlaceholderState);
  expect(placeholder).toMatchObject({ dinteroOrderId: dintero });
  expect(placeholder?.enturId).toBe(entur);
});

test.each([
  ['a season ticket', [{ type: 'SEASON' }], 1],
  ['a journey', [], 0],
])('reloads the phone’s widgets only for a season ticket: %s', async (_name, periodTickets, times) => {
  fakeNetwork(() => jsonResponse({ id: 'A', itineraryIds: [] }));
  const reload = jest.spyOn(host.BrenkNativeBridge, 'reloadWidgets');
  const { result } = await renderHook(useAfterPaymentTasks);
  const navigation = { navigate: jest.fn() } as unknown as Navigation;
  const booking = { id: 'A', periodTickets } as unknown as BookingDetails;
  await result.current.performAfterPaymentTasks(navigation, undefined, booking);
  expect(reload).toHaveBeenCalledTimes(times);
  reload.mockRestore();
});

test('closes the payment of a paid order even if something fails afterwards', async () => {
  const network = fakeNetwork();
  const { result } = await renderHook(useAfterPaymentTasks);
  const navigation = { navigate: jest.fn() } as unknown as Navigation;
  const closePayment = jest.fn();
  const broken = {
    get id(): string {
      throw new Error('bookkeeping');
    },
  } as BookingDetails;
  await result.current.performAfterPaymentTasks(navigation, closePayment, broken);
  expect(closePayment).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).toHaveBeenCalledWith(...HOME);
  expect(network.logs).toContainEqual(expect.objectContaining({ message: 'performAfterPaymentTasks failed' }));
});
