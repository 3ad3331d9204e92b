import { screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { DepartureListSectionHeader } from './DepartureListSectionHeader';

test('shows a title in capitals in lower case', async () => {
  await renderWithApp(<DepartureListSectionHeader title="LØRDAG 7. MARS" />);
  expect(screen.getByRole('header')).toHaveTextContent('Lørdag 7. mars');
});
