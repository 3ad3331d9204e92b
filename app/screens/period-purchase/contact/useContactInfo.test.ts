import { act, renderHook } from '@testing-library/react-native';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { useContactInfo } from './useContactInfo';

const profile = (firstName: string, nationalNumber: string) =>
  ({ userId: '7', firstName, lastName: 'Moen', phoneNumber: { countryCode: '47', nationalNumber } }) as UserProfile;

afterEach(clearLoginState);

test('a profile that arrives or changes later fills in what the traveller hasn’t typed', async () => {
  await setUserProfileState({ ...profile('', ''), lastName: '' });
  const { result } = await renderHook(useContactInfo);
  await act(async () => result.current.change({ firstName: 'Karianne' }));
  await act(async () => setUserProfileState(profile('Kari', '41234567')));
  expect(result.current.entries).toEqual({
    firstName: 'Karianne',
    lastName: 'Moen',
    phoneNumber: { countryCode: '47', nationalNumber: '41234567' },
  });
});
