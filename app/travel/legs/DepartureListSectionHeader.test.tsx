import { screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { DepartureListSectionHeader } from './DepartureListSectionHeader';

test('a title in capitals is shown as a word', async () => {
  await renderWithApp(<DepartureListSectionHeader title="LØRDAG 7. MARS" />);
  expect(screen.getByRole('header')).toHaveTextContent('Lørdag 7. mars');
});
