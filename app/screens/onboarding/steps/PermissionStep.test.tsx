import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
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
    nextRoute={OnboardingStackRoute.HAVE_A_GOOD_TRIP}
  >
    Posisjon
  </PermissionStep>
);

test('a late answer to a skipped question doesn’t bring the traveller back', async () => {
  const { navigation, getRouteName } = await renderInStack({
    Step,
    [OnboardingStackRoute.HAVE_A_GOOD_TRIP]: Nothing,
    Last: Nothing,
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Ja' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Nei' }));
  expect(getRouteName()).toBe(OnboardingStackRoute.HAVE_A_GOOD_TRIP);
  await act(() => navigation.navigate('Last'));
  await act(async () => answer());
  expect(getRouteName()).toBe('Last');
});
