/*
 * Runs the contact hook on its own, without a screen, and changes the login state underneath it to
 * see which values end up in `entries`. Each test stores a profile first, then renders the hook,
 * then types through `change`. Changes after rendering are wrapped in `act`, so that
 * `result.current` is read from the newest render.
 */
import { act, renderHook } from '@testing-library/react-native';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { saveProfile } from '../../user-account/api/saveProfile';
import { useContactInfo } from './useContactInfo';

jest.mock('../../user-account/api/saveProfile', () => ({ saveProfile: jest.fn() }));

/**
 * The cast lets the object leave out other profile fields, so code under test can only count on
 * the ones given here.
 */
const profile = (firstName: string, nationalNumber: string) =>
  ({
    ...{ userId: '7', firstName, lastName: 'Moen', address: {} },
    phoneNumber: { countryCode: '47', nationalNumber },
  }) as UserProfile;

// The login state lives outside the rendered hook, so a profile left behind would reach the next
// test.
afterEach(clearLoginState);

test('a profile that arrives or changes later fills in what the traveller hasn’t typed', async () => {
  // Both profiles have the user id '7', so a name typed under the first still counts for the
  // second.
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

test('what was typed for one ticket doesn’t come back with the next, when the profile has changed since', async () => {
  const typed = { countryCode: '47', nationalNumber: '90000001' };
  jest.mocked(saveProfile).mockImplementation(async ({ store, done }) => {
    store(profile('Kari', typed.nationalNumber));
    return done();
  });
  await setUserProfileState(profile('Kari', '41234567'));
  const { result } = await renderHook(useContactInfo);
  await act(async () => result.current.change({ phoneNumber: typed }));
  await act(() => result.current.save());
  expect(result.current.entries.phoneNumber).toEqual(typed);
  await act(async () => setUserProfileState(profile('Kari', '98765432')));
  expect(result.current.entries.phoneNumber.nationalNumber).toBe('98765432');
});
