import { fireEvent, screen } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { OperatorSelectionScreen } from './OperatorSelectionScreen';

const vovav = { id: 'VOVAV', name: 'Vovav', description: 'kollektivtrafikk i Oslo' };

test('sells only local tickets until the train companies have been loaded', async () => {
  fakeNetwork(({ url }) => (url.endsWith('/operators') ? jsonResponse({}, 500) : jsonResponse([vovav])));
  await renderInStack({ OperatorSelectionScreen });
  await screen.findByText(/periodebillettselskaper for tog/);
  screen.getByText(/periodebillettselskaper for buss/);
  expect(screen.queryByText('Tog')).toBeNull();
  await screen.findByText('Lokalbillett');

  fakeNetwork(() => jsonResponse([vovav]));
  await fireEvent.press(screen.getByRole('button', { name: 'Prøv igjen' }));
  await screen.findByText('Tog');
  expect(screen.queryByRole('button', { name: 'Prøv igjen' })).toBeNull();
});
