import { useSyncExternalStore } from 'react';
import { appStore } from '../state/appStore';
import { createSimpleStateStore } from './createSimpleStateStore';
import { endedLoginAtom } from './endedLogin';
import { clearUserStateFromAsyncStorage, saveUserStateToAsyncStorage } from './storedUser';
import type { UserProfile } from './UserProfile';
import { userIdAtom } from './userIdAtom';

export interface LoginState {
  isLoggedIn: boolean;
  userProfile?: UserProfile | undefined;
}

const SIGNED_OUT: LoginState = { isLoggedIn: false, userProfile: undefined };

const loginStore = createSimpleStateStore<LoginState>(SIGNED_OUT, 'phone');

/** Lets `userIdAtom` follow in the same step: no screen is drawn for one traveller with what is another's. */
export function followLogin(): () => void {
  const follow = () => appStore.set(userIdAtom, loginStore.get().userProfile?.userId || null);
  follow();
  const stopFollowing = loginStore.subscribe(follow);
  const letGo = appStore.sub(endedLoginAtom, () => {}); // read now, it is there for the first screen
  return () => {
    stopFollowing();
    letGo();
  };
}

export async function setUserProfileState(userProfile: UserProfile): Promise<void> {
  loginStore.set({ isLoggedIn: true, userProfile });
  await saveUserStateToAsyncStorage(userProfile);
}

/** An answer that comes after the traveller has signed out must not sign them in again, nor replace the next one. */
async function replaceUserProfile(userProfile: UserProfile): Promise<void> {
  const current = loginStore.get().userProfile;
  if (current && String(current.userId) === String(userProfile.userId)) await setUserProfileState(userProfile);
}

/** Rejects when the stored copy can't be removed; the app shows nobody signed in all the same. */
export async function clearLoginState(): Promise<void> {
  loginStore.set(SIGNED_OUT);
  await clearUserStateFromAsyncStorage();
}

/** For what is no component. */
export const getShownProfile = (): UserProfile | undefined => loginStore.get().userProfile;

export function useLoginState(): [LoginState] {
  return [useSyncExternalStore(loginStore.subscribe, loginStore.get, loginStore.get)];
}

/** The signed-in traveller's profile, and how to put a newer one in its place. */
export function useUserProfile(): [UserProfile | undefined, typeof setUserProfileState] {
  const [{ userProfile }] = useLoginState();
  return [userProfile, replaceUserProfile];
}
