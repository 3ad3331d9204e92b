/*
 * Checks the contact hook inside a real stack navigator, because it reads the key of the
 * surrounding navigation state and ties typed values to that key. The tests change the login state
 * around it and compare the merged `entries`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { useContactInfo } from './useContactInfo';

const profile = (firstName: string, nationalNumber: string) =>
  ({ userId: '7', firstName, lastName: 'Moen', phoneNumber: { countryCode: '47', nationalNumber } }) as UserProfile;

const Stack = createStackNavigator();
/**
 * The hook's component is rendered as a screen of the stack, since navigation state can only be
 * read below a navigator.
 */
const Purchase = ({ children }: { children: ReactNode }) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="ContactInformation">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);
/**
 * Each call mounts a new container whose stack gets its own key, which the hook takes for another
 * purchase.
 */
const beginPurchase = () => renderHook(useContactInfo, { wrapper: Purchase });

afterEach(clearLoginState);

test('fills in what the traveller hasn’t typed when the profile arrives or changes', async () => {
  await setUserProfileState({ ...profile('', ''), lastName: '' });
  const { result } = await beginPurchase();
  await act(async () => result.current.change({ firstName: 'Karianne' }));
  await act(async () => setUserProfileState(profile('Kari', '41234567')));
  // The typed 'Karianne' wins over 'Kari', while the untouched fields follow the new profile.
  expect(result.current.entries).toEqual({
    firstName: 'Karianne',
    lastName: 'Moen',
    phoneNumber: { countryCode: '47', nationalNumber: '41234567' },
  });
});

test('starts the next purchase with the profile’s data, not with what was typed before', async () => {
  await setUserProfileState(profile('Kari', '41111111'));
  const { result, unmount } = await beginPurchase();
  await act(async () => result.current.change({ phoneNumber: { countryCode: '47', nationalNumber: '42222222' } }));
  expect(result.current.entries.phoneNumber.nationalNumber).toBe('42222222');
  // Unmounting doesn't clear the typed number, because it is kept in an atom. The new stack key is
  // what makes the hook ignore 42222222 and show 43333333 from the profile.
  await unmount();
  await setUserProfileState(profile('Kari', '43333333'));
  const next = await beginPurchase();
  expect(next.result.current.entries.phoneNumber.nationalNumber).toBe('43333333');
});
