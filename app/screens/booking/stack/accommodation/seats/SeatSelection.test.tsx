import { act, fireEvent } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import { Text } from 'react-native';
import { useRouteParams } from '../../../../../core/navigation/useRouteParams';
import { toOrderAnswer } from '../../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../../testing/renderInStack';
import { settle } from '../../../../../testing/settle';
import type { AccommodationOnLeg, LegInGroup } from '../../../../../travel/offers/LegInGroup';
import type { BookedSeat } from '../../../../../travel/orders/journeyRecords';
import { keepOrder, markOrderDone, toJourneyOrder } from '../../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { accommodationStatesAtom } from '../../state/accommodationState';
import { orderStateAtom } from '../../state/orderState';
import { SeatSelection } from './SeatSelection';
import { isSeatMapVisibleAtom } from './useAutomaticSeatMap';

const leg = (mode: string, accommodationType: string) =>
  ({
    legId: 'leg',
    availableAccommodations: [
      { accommodationType, name: 'Sete' },
      { accommodationType: 'OTHER', name: 'Annet', soldOut: true },
    ],
    legMetadata: { mode, line: { serviceLineId: 'QRG:Line:41' } },
  }) as unknown as LegInGroup;

interface StepParams {
  leg: LegInGroup;
  accommodation: AccommodationOnLeg;
}

function Step() {
  const { leg: shown, accommodation } = useRouteParams<StepParams>() as StepParams;
  return (
    <>
      <SeatSelection legId="leg" leg={shown} accommodationOnLeg={accommodation} isSelected isSeatMapAvailable />
      <Text>{useAtomValue(isSeatMapVisibleAtom) ? 'Kart' : 'Ikke kart'}</Text>
    </>
  );
}

async function show(shown: LegInGroup, seats: BookedSeat[] = []) {
  jest.useFakeTimers();
  const [accommodation] = shown.availableAccommodations;
  if (!accommodation) throw new Error('No place');
  const view = await renderInStack({ Step, Next: () => null }, { leg: shown, accommodation }, (store) =>
    store.set(accommodationStatesAtom, [{ legId: 'leg', type: 'selected', accommodation, seats, wishes: [] }]),
  );
  return { ...view, wait: () => act(async () => jest.advanceTimersByTimeAsync(2100)) };
}

afterEach(() => jest.useRealTimers());

test('opens the seat map by itself if only the seat on a bus is left to choose', async () => {
  const { wait, getByText } = await show(leg('BUS', 'SEAT_SELECTION_BUS'));
  getByText('Ikke kart');
  await wait();
  getByText('Kart');
});

test('doesn’t open the seat map by itself after the traveller has left the step', async () => {
  const { wait, getByText, navigation } = await show(leg('BUS', 'SEAT_SELECTION_BUS'));
  await act(async () => navigation.navigate('Next'));
  await wait();
  await act(async () => navigation.goBack());
  await wait();
  getByText('Ikke kart');
});

test('shows the button to change a train seat only if there is a seat', async () => {
  const { getByRole, getByText } = await show(leg('TRAIN', 'STANDARD'), [
    { type: 'TRAIN', carNumber: 3, seatNumber: 21 } as BookedSeat,
  ]);
  getByText('Vogn 3, sete 21');
  await fireEvent.press(getByRole('button', { name: 'Endre sete' }));
  getByText('Kart');
  const other = await show(leg('TRAIN', 'STANDARD'));
  expect(other.queryByRole('button')).toBeNull();
});

test('doesn’t open the seat map if the traveller went back while the payment was checked', async () => {
  const order = toOrderAnswer('N1') as unknown as BookingDetails;
  const asked = Promise.withResolvers<Response>();
  fakeNetwork(() => asked.promise);
  const shown = leg('TRAIN', 'STANDARD');
  const [accommodation] = shown.availableAccommodations as [AccommodationOnLeg];
  const seats = [{ type: 'TRAIN', carNumber: 3, seatNumber: 21 } as BookedSeat];
  let isMapOpen = () => false;
  const view = await renderInStack({ Before: () => null, Step }, undefined, (store) => {
    store.set(accommodationStatesAtom, [{ legId: 'leg', type: 'selected', accommodation, seats, wishes: [] }]);
    store.set(orderStateAtom, { type: 'present', order });
    isMapOpen = () => store.get(isSeatMapVisibleAtom);
  });
  await act(async () => view.navigation.navigate('Step', { leg: shown, accommodation }));
  await act(async () => keepOrder(toJourneyOrder(order))); // with a payment that was left open
  await fireEvent.press(view.getByRole('button', { name: 'Endre sete' }));
  await act(async () => view.navigation.goBack());
  asked.resolve(jsonResponse({ status: 'NEW' }));
  await act(settle);
  expect(isMapOpen()).toBe(false);
  markOrderDone('N1');
});
