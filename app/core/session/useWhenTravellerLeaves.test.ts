import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { connectFeatures } from '../featureCalls';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { loginSession } from './loginSession';
import { followLogin, getShownProfile, markLoginOutdated } from './loginState';
import type { UserProfile } from './UserProfile';
import { userIdAtom } from './userIdAtom';
import { useWhenTravellerLeaves } from './useWhenTravellerLeaves';

const signIn = (userId: string) =>
  loginSession.storeLoginState({ username: '', password: '', coldToken: 'deprecated', userId });

/** Until the old login's id is withheld. */
const untilWithheld = () =>
  new Promise<void>((resolve) => {
    const stop = appStore.sub(userIdAtom, () => {
      stop();
      resolve();
    });
  });

const choice = createAtom({ key: 'choice', owner: 'traveller', default: 'none' });

test.each([
  ['a new login replaces it', () => signIn('42'), 0, 'window seat'],
  ['its traveller signs out', () => loginSession.logout(), 1, 'none'],
  ['it ends by itself', () => loginSession.expire(), 1, 'none'],
  ['somebody else signs in', () => signIn('43'), 1, 'none'],
  [
    'it ends while a new login replaces it',
    async () => {
      const replaced = signIn('42').catch(() => {});
      await untilWithheld();
      await loginSession.expire();
      await replaced;
    },
    1,
    'none',
  ],
])('tells whether the traveller of an old login leaves when %s', async (_event, happen, times, left) => {
  connectFeatures({
    getUserProfile: async (userId: string) => ({ userId }) as UserProfile,
    updatePushToken: () => {},
    logOutOfMarketing: () => {},
  } as unknown as Parameters<typeof connectFeatures>[0]);
  const stop = followLogin();
  await signIn('42');
  markLoginOutdated(getShownProfile() as UserProfile);
  appStore.set(choice, 'window seat');
  const leave = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store: appStore }, children);
  await renderHook(() => useWhenTravellerLeaves(leave), { wrapper });
  await act(happen);
  expect(leave).toHaveBeenCalledTimes(times);
  expect(appStore.get(choice)).toBe(left);
  await act(() => loginSession.logout());
  stop();
});
