import { act, fireEvent, screen } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Text } from '../../../../../design-system/Text';
import { toOrderAnswer } from '../../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../../testing/fakeNetwork';
import { postFromPage } from '../../../../../testing/reactNativeWebview';
import { renderInStack } from '../../../../../testing/renderInStack';
import { settle } from '../../../../../testing/settle';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { orderStateAtom } from '../../state/orderState';
import { SeatMapOfStep } from './SeatMapOfStep';

afterEach(() => jest.useRealTimers());

const withCodes = JSON.stringify(toOrderAnswer('N1', { legs: [{ id: 'leg' }, { id: 'other' }] })).replaceAll(
  '"externalReferences":[]',
  '"externalReferences":[{"origin":"NSR","code":"NSR:StopPlace:1"}]',
);
const order = JSON.parse(withCodes) as BookingDetails;

function Step() {
  const [legId, setLegId] = useState<string | undefined>('leg');
  return (
    <>
      <SeatMapOfStep
        isVisible={legId !== undefined}
        expandedLegId={legId ?? 'leg'}
        onClose={() => setLegId(undefined)}
      />
      <Text>{`${useAtomValue(orderStateAtom).type}, ${legId ? `map of ${legId}` : 'no map'}`}</Text>
      <Text onPress={() => setLegId('other')}>Other leg</Text>
    </>
  );
}

async function open() {
  await renderInStack({ Step }, {}, (store) => store.set(orderStateAtom, { type: 'present', order }));
  await act(settle);
}

function confirmSeat() {
  const selectedSeats = [{ carNumber: 3, seatNumber: 12, carType: '', compartmentNumber: 0 }];
  postFromPage({ ok: true, seatUpdate: false, selectedSeats });
}

const hidden = { includeHiddenElements: true };

test('unlocks map and purchase if the network is lost after a seat was reserved', async () => {
  const { requests } = fakeNetwork(({ method }) => (method === 'GET' ? new Promise(() => {}) : jsonResponse({})));
  await open();
  jest.useFakeTimers();
  await act(async () => {
    confirmSeat();
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
  screen.getByText('updating, map of leg', hidden);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.getByText('present, no map', hidden);
});

test('a late answer doesn’t close the map of another leg', async () => {
  let answer = () => {};
  fakeNetwork(({ method }) =>
    method === 'GET'
      ? jsonResponse(order)
      : new Promise((resolve) => {
          answer = () => resolve(jsonResponse({}));
        }),
  );
  await open();
  await act(async () => {
    confirmSeat();
    await settle();
  });
  await fireEvent.press(screen.getAllByRole('button', { name: 'Lukk', ...hidden })[0] as never);
  await fireEvent.press(screen.getByText('Other leg', hidden));
  await act(async () => {
    answer();
    await settle();
  });
  screen.getByText('present, map of other', hidden);
});
