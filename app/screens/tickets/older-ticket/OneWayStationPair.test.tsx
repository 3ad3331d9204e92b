import { screen } from '@testing-library/react-native';
import { renderWithApp } from '../../../testing/renderWithApp';
import { OneWayStationPair } from './OneWayStationPair';

test.each([
  [[], undefined, 'Fra , Oslo S  til, Bergen '],
  [['A'], undefined, 'Fra , Oslo S  til, Bergen '],
  [['A', 'B'], 'Via B', 'Fra , Oslo S  til, Bergen . Via: B'],
  [['A', 'B', 'C'], 'Via B & C', 'Fra , Oslo S  til, Bergen . Via: B & C'],
  [['A', 'B', 'C', 'D'], 'Via B, C & D', 'Fra , Oslo S  til, Bergen . Via: B, C & D'],
])('shows and reads out the route via %j', async (via, shown, spoken) => {
  await renderWithApp(<OneWayStationPair from="Oslo S" to="Bergen" via={via} />);
  expect(screen.getByLabelText(spoken)).toBeOnTheScreen();
  if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();
  else expect(screen.queryByText(/^Via/)).toBeNull();
});
