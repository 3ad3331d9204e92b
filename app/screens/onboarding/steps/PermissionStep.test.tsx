import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInStack } from '../../../testing/renderInStack';
import { PermissionStep } from './PermissionStep';

let answer = () => {};
const ask = () =>
  new Promise<void>((resolve) => {
    answer = resolve;
  });
const Nothing = () => null;
const Step = () => (
  <PermissionStep
    Illustration={Nothing}
    width="50%"
    header="Posisjon"
    allowText="Ja"
    skipText="Nei"
    skipLabel="Nei"
    ask={ask}
    nextRoute="Next"
  >
    Posisjon
  </PermissionStep>
);

test('who skips an open question isn’t pulled back by its answer', async () => {
  const { navigation, getRouteName } = await renderInStack({ Step, Next: Nothing, Last: Nothing });
  await fireEvent.press(screen.getByRole('button', { name: 'Ja' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Nei' }));
  expect(getRouteName()).toBe('Next');
  await act(() => navigation.navigate('Last'));
  await act(async () => answer());
  expect(getRouteName()).toBe('Last');
});
