import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { TaxiPlaceSearchContainer } from './TaxiPlaceSearchContainer';
import { useAddressLookup } from './useAddressLookup';
import { useAddressSearch } from './useAddressSearch';

const Search = ({ onAddressSelected }: { onAddressSelected: () => void }) => (
  <ScrollView>
    <TaxiPlaceSearchContainer addressSearches={[]} lookup={useAddressLookup()} onAddressSelected={onAddressSelected} />
  </ScrollView>
);

test('uses the position at the moment of the press, and says if no address is found', async () => {
  permissions.checkLocation = async () => 'granted';
  let move = (_latitude: number) => {};
  positionService.watch = (_settings, onFix) => {
    move = (latitude) => onFix({ coords: { latitude, longitude: 10 } });
    return () => {};
  };
  const { requests } = fakeNetwork(() => jsonResponse({}, 500));
  await renderWithApp(<Search onAddressSelected={jest.fn()} />);
  await act(settle);
  await act(() => move(59));
  await act(() => move(60));
  await fireEvent.press(screen.getByRole('button', { name: 'Min posisjon' }));
  await act(settle);
  expect(requests.filter(({ url }) => /60/.test(url))).toHaveLength(1);
  screen.getByText('Vi fant ikke adressen. Prøv igjen.');
});

test('repeats a failed address search when the network is back', async () => {
  const network = fakeNetwork(networkFailure);
  const { result } = await renderHook(() => useAddressSearch('Kirkegata 5'));
  await waitFor(() => expect(result.current.notice).toMatch(/^Vi fikk ikke søkt/));
  const place = { resultType: 'houseNumber', id: '1', title: 'Kirkegata 5', vicinity: 'Oslo', position: [59.9, 10.7] };
  network.answer = () => jsonResponse([place]);
  await act(async () => retryFailedReads());
  await waitFor(() => expect(result.current.places).toEqual([place]));
});
