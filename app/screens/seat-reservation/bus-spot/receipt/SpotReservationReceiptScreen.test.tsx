import { act, screen } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { renderInStack } from '../../../../testing/renderInStack';
import { settle } from '../../../../testing/settle';
import { SpotReservationReceiptScreen } from './SpotReservationReceiptScreen';

test('the browser’s forward button returns to the receipt without a second order', async () => {
  const { requests } = fakeNetwork(() => jsonResponse(toOrderAnswer('N1')));
  const priceConfigurations = [{ id: 'spot', totalPrice: { value: 0, currency: 'NOK' } }];
  const offer = { itineraryId: 'A', segmentOffers: [{ id: 'segment', groups: [], priceConfigurations }] };
  const { navigation } = await renderInStack({ Home: () => null, SpotReservationReceiptScreen });
  for (let visit = 0; visit < 2; visit += 1) {
    await act(() => navigation.navigate('SpotReservationReceiptScreen', { offer }));
    await act(settle);
    screen.getByText('Plassen er reservert!');
    await act(() => navigation.goBack());
  }
  expect(requests.filter(({ method, url }) => method === 'POST' && url.endsWith('/orders'))).toHaveLength(1);
});
