import { act, screen } from '@testing-library/react-native';
import { setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { ProfileDetailsScreen } from './ProfileDetailsScreen';

const user = { userId: '42', firstName: 'Kari', lastName: 'Nordmann', email: 'k@example.com', address: {} };
const change = (firstName: string) => setUserProfileState({ ...user, firstName } as UserProfile);

test('shows changes from another phone, but nothing older than the last save', async () => {
  await change('Kari');
  const answer = Promise.withResolvers<Response>();
  const network = fakeNetwork(() => jsonResponse({ ...user, firstName: 'Karianne' }));
  const { unmount } = await renderInStack({ ProfileDetailsScreen });
  await screen.findByDisplayValue('Karianne');
  await unmount();

  network.answer = () => answer.promise;
  await renderInStack({ ProfileDetailsScreen });
  await act(() => change('Karin'));
  answer.resolve(jsonResponse({ ...user, firstName: 'Karianne' }));
  await act(settle);
  expect(screen.getByDisplayValue('Karin')).toBeOnTheScreen();
});
