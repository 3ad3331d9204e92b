/*
 * Plays the upgrade card against a fake network and checks both what is sent and what the
 * traveller sees. The open function puts an order, its offers and the selected ticket into the
 * store that the card reads, and delay holds one answer back until a test releases it. The seat
 * reservation is refused by default, so an ordinary upgrade ends with a message about the seats
 * although the ticket has changed. The later tests replace or delete the order while an answer is
 * outstanding.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { createStore, useAtomValue } from 'jotai';
import { Alert } from '../../../../../components/dialogs/Alert';
import { toOrderAnswer } from '../../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../../testing/renderInStack';
import { settle } from '../../../../../testing/settle';
import type { ItineraryOffer } from '../../../../../travel/offers/ItineraryOffer';
import { deleteUnpaidOrder } from '../../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../../travel/orders/segments';
import { accommodationStatesAtom } from '../../state/accommodationState';
import { groupsAtom, type SelectedGroup } from '../../state/groupState';
import { offersAtom } from '../../state/offersState';
import { getHeldOrder, orderStateAtom } from '../../state/orderState';
import { UpgradeFlexibility } from './UpgradeFlexibility';

/**
 * Both ticket types offer this same place and the order already has it, so its price cancels out
 * and only the ticket difference reaches the labels: 19900 − 14900 = 5000, shown as 50 kr.
 */
const komfort = { accommodationType: 'BRENK_KOMFORT', name: 'Komfort', price: { value: 5000, currency: 'NOK' } };
const seats = [{ type: 'TRAIN', carNumber: 3, seatNumber: 21 }];
const luggage = [{ id: '1', name: 'Ekstra bagasje', quantity: 1 }];

const toGroup = (type: string, name: string, value: number, soldOut = false) => ({
  ...{ type, name, soldOut, sellingPoint: [], priceConfigurationIds: [type] },
  fromPrice: { value, currency: 'NOK' },
  legsInGroup: [{ legId: 'leg', availableAccommodations: [komfort] }],
});
const toOrder = (total: number, selectedAddons: object[] = luggage) =>
  toOrderAnswer('N1', { legs: [{ id: 'leg', accommodation: komfort, seats, selectedAddons }], total });

/**
 * Takes the order from the store, so a test that replaces the held order also changes what the
 * card gets. Alert is mounted beside it so that messages can be found.
 */
function Card() {
  const order = getHeldOrder(useAtomValue(orderStateAtom));
  const [leg] = order ? getLegsOnOrder(order) : [];
  return (
    <>
      {order && leg ? <UpgradeFlexibility order={order} bergensBanenLeg={leg} /> : null}
      <Alert />
    </>
  );
}

async function open(isSoldOut = false) {
  const groups = [toGroup('NON_FLEX', 'Lavpris', 14900), toGroup('SEMI_FLEX', 'Fleksibel', 19900, isSoldOut)];
  // The answer to the ticket change has no add-ons while the order before it had luggage; that
  // loss is what makes the hook send update-addon-on-leg.
  const network = fakeNetwork(({ url }) => {
    if (url.endsWith('/reserve-seats')) return jsonResponse({ message: 'Setene er tatt' }, 409);
    return jsonResponse(toOrder(24900, url.endsWith('/book-price-configurations') ? [] : luggage));
  });
  // Replaced by the store that renderInStack passes to the callback; the tests get that one back
  // and can change state under the mounted card.
  let store = createStore();
  const view = await renderInStack({ Card }, undefined, (created) => {
    store = created;
    store.set(orderStateAtom, { type: 'present', order: toOrder(19900) as unknown as BookingDetails });
    store.set(offersAtom, { offers: [{ segmentOffers: [{ id: 's', groups }] }] as unknown as ItineraryOffer[] });
    store.set(groupsAtom, [{ segmentId: 's', type: 'selected', group: groups[0] } as unknown as SelectedGroup]);
  });
  return { ...view, network, store };
}

test('changing the ticket type takes one press, keeps the luggage and says if seats are lost', async () => {
  const { getByRole, getByText, network } = await open();
  await fireEvent.press(getByRole('button', { name: 'Bytt til Fleksibel, + 50 kr' }));
  getByText('Setene er tatt');
  // Requests that just read are left out, so the list holds the changes in the order they were
  // sent: ticket, add-ons, seats.
  const changes = network.requests.filter(({ method }) => method !== 'GET');
  const sent = changes.map(({ url, body }) => [url.split('/').at(-1), body]);
  expect(sent).toMatchObject([
    [
      'book-price-configurations',
      { possiblePriceConfigurationIds: ['SEMI_FLEX'], chosenAccommodations: [{ accommodationType: 'BRENK_KOMFORT' }] },
    ],
    ['update-addon-on-leg', { legId: 'leg', addons: luggage }],
    [
      'reserve-seats',
      { type: 'BRENK_KOMFORT', seats: [{ car: 3, seatNumber: 21, carType: '', compartmentNumber: 0 }] },
    ],
  ]);
  // The refused seats don't undo the ticket change: once the message is closed, the card offers
  // the way back.
  await fireEvent.press(getByRole('button', { name: 'OK' }));
  getByRole('button', { name: 'Bytt tilbake til Lavpris, − 50 kr' });
});

test('finds a ticket change on the order if its answer was lost, and can undo the change', async () => {
  const { getByRole, queryByRole, network } = await open();
  const usual = network.answer;
  const changed = toOrder(24900);
  // Puts the new ticket on the order, which is how the hook recognises a change whose answer never
  // came.
  for (const { segments } of changed.journeys) {
    for (const { priceConfiguration } of segments) priceConfiguration.id = 'SEMI_FLEX';
  }
  // Only the ticket change loses its answer; the seats are still refused as usual, and other
  // requests find the changed order.
  network.answer = (request) => {
    if (request.url.endsWith('/book-price-configurations')) throw new TypeError('Network request failed');
    return request.url.endsWith('/reserve-seats') ? usual(request) : jsonResponse(changed);
  };
  await fireEvent.press(getByRole('button', { name: 'Bytt til Fleksibel, + 50 kr' }));
  await fireEvent.press(getByRole('button', { name: 'OK' })); // the seats, as above
  getByRole('button', { name: 'Bytt tilbake til Lavpris, − 50 kr' });
  expect(queryByRole('button', { name: 'Bytt til Fleksibel, + 50 kr' })).toBeNull();
});

test('doesn’t offer a sold-out ticket', async () => {
  const { queryByRole } = await open(true);
  expect(queryByRole('button')).toBeNull();
});

/** Holds back the answer to the request at this path. Returns a function that sends it. */
function delay(network: ReturnType<typeof fakeNetwork>, path: string, status: number) {
  const usual = network.answer;
  const late = Promise.withResolvers<Response>();
  network.answer = (request) => (request.url.endsWith(path) ? late.promise : usual(request));
  // Settling inside act lets the code that waited for the answer carry on before the test looks at
  // the screen.
  return () =>
    act(async () => {
      late.resolve(jsonResponse({}, status));
      await settle();
    });
}

test.each([
  ['the ticket was refused', 'book-price-configurations', 409],
  ['the seats were refused', 'reserve-seats', 409],
  ['the seats were kept', 'reserve-seats', 200],
])('the next purchase doesn’t notice a late answer to an upgrade: %s', async (_name, path, status) => {
  const { getByRole, queryByRole, network, store } = await open();
  const answerLate = delay(network, path, status);
  await fireEvent.press(getByRole('button', { name: 'Bytt til Fleksibel, + 50 kr' }));
  // Runs the upgrade up to the held request, so the order is replaced while that answer is still
  // awaited.
  await act(settle);
  const next = { ...toOrder(19900), id: 'N2' } as unknown as BookingDetails;
  // The seats are empty here, so any that the old upgrade wrote would show up in the comparison at
  // the end.
  const places = [{ legId: 'leg', type: 'selected', accommodation: komfort, seats: [], wishes: [] }] as const;
  await act(async () => {
    store.set(orderStateAtom, { type: 'present', order: next });
    store.set(accommodationStatesAtom, [...places] as never);
  });
  await answerLate();
  expect(queryByRole('button', { name: 'OK' })).toBeNull();
  expect(store.get(accommodationStatesAtom)).toEqual(places);
});

test('doesn’t report lost seats while the purchase closes', async () => {
  const { getByRole, queryByRole, network } = await open();
  const answerLate = delay(network, 'reserve-seats', 404);
  await fireEvent.press(getByRole('button', { name: 'Bytt til Fleksibel, + 50 kr' }));
  await act(settle);
  // The order goes away while its seats are being reserved, so the late 404 must not open a
  // message.
  deleteUnpaidOrder('N1');
  await answerLate();
  expect(queryByRole('button', { name: 'OK' })).toBeNull();
});
