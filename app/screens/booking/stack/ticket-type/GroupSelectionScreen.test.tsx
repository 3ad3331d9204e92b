import { act, fireEvent, screen } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { settle } from '../../../../testing/settle';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { keepOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { accommodationStatesAtom } from '../state/accommodationState';
import { groupsAtom } from '../state/groupState';
import { offersAtom } from '../state/offersState';
import { orderStateAtom } from '../state/orderState';
import { GroupSelectionScreen } from './GroupSelectionScreen';

const group = (name: string, value: number) => ({
  name,
  type: name,
  fromPrice: { value, currency: 'NOK' },
  soldOut: false,
  sellingPoint: [],
  accommodationSellingPoints: [],
  priceConfigurationIds: [name],
  legsInGroup: [],
});
const [cheap, flexible] = [group('Lavpris', 14900), group('Fleksibel', 19900)];
const segment = {
  id: 's',
  groups: [cheap, flexible],
  priceConfigurations: [],
  segmentMetadata: { from: 'A', to: 'B' },
};
const offers = [{ itineraryId: 'i', segmentOffers: [segment] }] as unknown as ItineraryOffer[];
const order = toOrderAnswer('N1') as unknown as BookingDetails;

const Groups = () => (
  <ItineraryProvider>
    <GroupSelectionScreen />
  </ItineraryProvider>
);

async function openWithPaymentLeft() {
  const answer = Promise.withResolvers<Response>();
  fakeNetwork(() => answer.promise);
  await renderInStack({ Groups, AccommodationSelectionScreen: () => null }, {}, (store) => {
    store.set(offersAtom, { offers });
    store.set(groupsAtom, [{ segmentId: 's', type: 'selected', group: cheap as never }]);
    store.set(accommodationStatesAtom, [{ legId: 'a', type: 'not-offered' }]);
    store.set(orderStateAtom, { type: 'present', order });
  });
  await act(async () => keepOrder(toJourneyOrder(order)));
  return async () => {
    answer.resolve(jsonResponse({ status: 'NEW' }));
    await act(settle);
  };
}
const press = (name: RegExp) => fireEvent.press(screen.getByRole('radio', { name }));

test('blocks the next step while the order is checked before its ticket type changes', async () => {
  const answer = await openWithPaymentLeft();
  await press(/^Fleksibel/);
  expect(screen.getByRole('button', { name: /Fortsett/ })).toBeBusy();
  await answer();
  expect(screen.getByRole('radio', { name: /^Fleksibel/ })).toBeSelected();
  expect(screen.getByRole('button', { name: /Fortsett/ })).not.toBeBusy();
});

test('keeps the first ticket type if the traveller returns to it during the check', async () => {
  const answer = await openWithPaymentLeft();
  await press(/^Fleksibel/);
  expect(screen.getByRole('radio', { name: /^Fleksibel/ })).toBeSelected();
  await press(/^Lavpris/);
  await answer();
  expect(screen.getByRole('radio', { name: /^Lavpris/ })).toBeSelected();
});
