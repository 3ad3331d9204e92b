import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { TaxiPlaceSearchContainer } from './TaxiPlaceSearchContainer';
import { useAddressLookup } from './useAddressLookup';

const Search = ({ onAddressSelected }: { onAddressSelected: () => void }) => (
  <ScrollView>
    <TaxiPlaceSearchContainer addressSearches={[]} lookup={useAddressLookup()} onAddressSelected={onAddressSelected} />
  </ScrollView>
);

test('whoever walks on is fetched where they are when they press; an address that isn’t found is told', async () => {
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
