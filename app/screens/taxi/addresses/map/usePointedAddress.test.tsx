import { act, renderHook, waitFor } from '@testing-library/react-native';
import { retryFailedReads } from '../../../../core/remoteData/failedReads';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../../testing/fakeNetwork';
import { TaxiContextProvider } from '../../order/TaxiContextProvider';
import { usePointedAddress } from './usePointedAddress';

const door = {
  street: 'Storgata',
  houseNumber: '5',
  city: 'Oslo',
  postalCode: '0155',
  latitude: 59.9,
  longitude: 10.7,
};

test('finds the address under the pin when the network is back, unless the map is moving', async () => {
  const network = fakeNetwork(networkFailure);
  const { result } = await renderHook(usePointedAddress, { wrapper: TaxiContextProvider });
  const point = () =>
    act(async () => result.current.onRegionChangeComplete({ latitude: 59.9, longitude: 10.7 } as never));
  await point();
  await waitFor(() => expect(network.requests).toHaveLength(1));
  await act(async () => network.settle());

  network.answer = () => jsonResponse(door);
  await act(async () => result.current.onRegionChange());
  await act(async () => retryFailedReads());
  await act(async () => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(network.requests).toHaveLength(1);

  network.answer = networkFailure;
  await point();
  await waitFor(() => expect(network.requests).toHaveLength(2));
  await act(async () => network.settle());
  network.answer = () => jsonResponse(door);
  await act(async () => retryFailedReads());
  await waitFor(() => expect(result.current.address).toMatchObject({ street: 'Storgata' }));
});
