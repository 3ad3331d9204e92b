import { act } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { postFromPage } from '../../../../testing/reactNativeWebview';
import { renderWithApp } from '../../../../testing/renderWithApp';
import { settle } from '../../../../testing/settle';
import { BookingContextProvider } from '../../../../travel/orders/BookingContextProvider';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { SeatStep } from './SeatStep';

test.each([
  ['stays', true, 1],
  ['has closed the map meanwhile', false, 0],
])('goes on after reserving a seat only if the map is still open: the traveller %s', async (_name, stays, count) => {
  let answer = () => {};
  const order = JSON.parse(
    JSON.stringify(toOrderAnswer('N1', { legs: [{ id: 'leg' }] })).replaceAll(
      '"externalReferences":[]',
      '"externalReferences":[{"origin":"NSR","code":"NSR:StopPlace:1"}]',
    ),
  ) as BookingDetails;
  const segment = order.journeys[0]?.segments[0];
  if (!segment) throw new Error('No segment');
  const { requests } = fakeNetwork(({ method }) =>
    method === 'GET'
      ? jsonResponse(order)
      : new Promise((resolve) => {
          answer = () => resolve(jsonResponse({}));
        }),
  );
  const onContinue = jest.fn();
  const step = { bookingDetails: order, segment, currentLegIndex: 0, onClose: () => {}, onContinue };
  const draw = (isShown: boolean) => (
    <BookingContextProvider>{isShown ? <SeatStep {...step} /> : null}</BookingContextProvider>
  );
  const { rerender } = await renderWithApp(draw(true));
  const selectedSeats = [{ carNumber: 3, seatNumber: 12, carType: '', compartmentNumber: 0 }];
  await act(async () => {
    postFromPage({ ok: true, seatUpdate: false, selectedSeats });
    await settle();
  });
  if (!stays) await rerender(draw(false));
  await act(async () => {
    answer();
    await settle();
  });
  expect(requests.map(({ method }) => method)).toContain('POST');
  expect(onContinue).toHaveBeenCalledTimes(count);
});
