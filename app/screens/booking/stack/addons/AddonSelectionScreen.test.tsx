import { act, fireEvent } from '@testing-library/react-native';
import { Alert } from '../../../../components/dialogs/Alert';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { keepOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { type AddonState, addonAtom, previousAddonAtom } from '../state/addonState';
import { orderStateAtom } from '../state/orderState';
import { AddonSelectionScreen } from './AddonSelectionScreen';

const luggage = {
  id: '1',
  name: 'Ekstra bagasje',
  type: 'EXTRA_LUGGAGE',
  price: { value: 5000, currency: 'NOK' as const },
};
const offered = { ...luggage, limit: 3, description: 'Inntil 30 kg', status: 'AVAILABLE' };
const legs = ['a', 'b'].map((id) => ({ id, addons: [offered] }));
const order = toOrderAnswer('N1', { legs }) as unknown as BookingDetails;

const Addons = () => (
  <ItineraryProvider>
    <AddonSelectionScreen />
    <Alert />
  </ItineraryProvider>
);

/** One piece of luggage is on the order already, for the first leg. */
async function openStep(isPaymentOpen = false) {
  jest.useFakeTimers();
  const network = fakeNetwork(() => jsonResponse(order));
  const addons = legs.map(
    ({ id }): AddonState => ({
      ...{ ...offered, segmentId: `segment-${id}`, legId: id, addonId: '1' },
      quantity: id === 'a' ? 1 : 0,
    }),
  );
  const view = await renderInStack(
    { AccommodationSelectionScreen: () => null, AddonReservationScreen: Addons, SummaryScreen: () => null },
    undefined,
    (store) => {
      store.set(orderStateAtom, { type: 'present', order });
      store.set(addonAtom, addons);
      store.set(previousAddonAtom, addons);
    },
  );
  if (isPaymentOpen) keepOrder(toJourneyOrder(order));
  await act(async () => view.navigation.navigate('AddonReservationScreen'));
  const press = (name: string, index = 0) => fireEvent.press(view.getAllByRole('button', { name })[index] as never);
  const getSaved = () =>
    network.requests
      .filter(({ url }) => url.endsWith('/update-addon-on-leg'))
      .map(({ body }) => body as { legId: string; addons: { quantity: number }[] })
      .map(({ legId, addons: saved }) => [legId, ...saved.map(({ quantity }) => quantity)]);
  const wait = () => act(async () => jest.advanceTimersByTimeAsync(600));
  return { ...view, network, press, getSaved, wait };
}

afterEach(() => jest.useRealTimers());

const ADD = 'Legg til en Ekstra bagasje';
const REMOVE = 'Fjern en Ekstra bagasje';

test('saves a change after a short wait, and nothing if the change was undone', async () => {
  const { press, getSaved, wait } = await openStep();
  await press(ADD);
  await press(REMOVE);
  await wait();
  expect(getSaved()).toEqual([]);
  await press(ADD, 1);
  await press(ADD, 1);
  await wait();
  expect(getSaved()).toEqual([['b', 2]]);
});

test('saves a removed add-on before going on, and stays on the step if saving fails', async () => {
  const { network, press, getSaved, getByText, getRouteName } = await openStep();
  const { answer } = network;
  network.answer = ({ url }: SentRequest) =>
    url.endsWith('/status') ? jsonResponse({ status: 'NEW' }) : jsonResponse({ message: 'Prøv senere' }, 500);
  await press(REMOVE);
  await press('Fortsett');
  getByText('Prøv senere');
  expect(getRouteName()).toBe('AddonReservationScreen');
  network.answer = answer;
  await press('OK');
  await press(REMOVE);
  await press('Fortsett');
  expect(getSaved()).toEqual([['a'], ['a']]);
  expect(getRouteName()).toBe('SummaryScreen');
});

test.each([
  ['takes them off the order', false, [['a']]],
  ['leaves them on it while its payment is open', true, []],
])('going back from the add-ons with the phone’s button %s', async (_name, isPaymentOpen, saved) => {
  const { navigation, getSaved, wait } = await openStep(isPaymentOpen);
  await act(async () => navigation.goBack());
  await wait();
  expect(getSaved()).toEqual(saved);
});
