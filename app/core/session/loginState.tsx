import { useSyncExternalStore } from 'react';
import { isSignInMissing } from '../http/TavoError';
import { appStore } from '../state/appStore';
import { createSimpleStateStore } from './createSimpleStateStore';
import { endedLoginAtom } from './endedLogin';
import { clearUserStateFromAsyncStorage, saveUserStateToAsyncStorage } from './storedUser';
import type { UserProfile } from './UserProfile';
import { userIdAtom } from './userIdAtom';

export interface LoginState {
  isLoggedIn: boolean;
  userProfile?: UserProfile | undefined;
  /** The login dates from before the accounts moved. It has no token, so the backend refuses to sell anything. */
  isOutdated?: boolean;
  /** Whether the traveller has pressed something that an outdated login isn't enough for. */
  isNewLoginNeeded?: boolean;
}

const SIGNED_OUT: LoginState = { isLoggedIn: false, userProfile: undefined };

const loginStore = createSimpleStateStore<LoginState>(SIGNED_OUT, 'phone');

/** Updates `userIdAtom` in the same step as the login, so that no screen shows one traveller another's data. */
export function followLogin(): () => void {
  const follow = () => appStore.set(userIdAtom, loginStore.get().userProfile?.userId || null);
  follow();
  const stopFollowing = loginStore.subscribe(follow);
  const letGo = appStore.sub(endedLoginAtom, () => {}); // loads the stored value before the first screen needs it
  return () => {
    stopFollowing();
    letGo();
  };
}

export async function setUserProfileState(userProfile: UserProfile): Promise<void> {
  loginStore.set({ isLoggedIn: true, userProfile });
  await saveUserStateToAsyncStorage(userProfile);
}

/** Ignores a late answer if the traveller has signed out or somebody else has signed in. */
async function replaceUserProfile(userProfile: UserProfile): Promise<void> {
  const current = loginStore.get().userProfile;
  if (current && String(current.userId) === String(userProfile.userId)) await setUserProfileState(userProfile);
}

/** Signs out in the app. Rejects if the stored copy can't be removed, but the app shows nobody signed in anyway. */
export async function clearLoginState(): Promise<void> {
  loginStore.set(SIGNED_OUT);
  await clearUserStateFromAsyncStorage();
}

/** Makes purchases ask for a new login. Until then the traveller stays signed in, and sees the tickets on this phone. */
export const markLoginOutdated = (owner: UserProfile): void =>
  loginStore.set((state) => (state.userProfile === owner ? { ...state, isOutdated: true } : state));

export const isLoginOutdated = (): boolean => loginStore.get().isOutdated === true;

const setNewLoginNeeded = (isNewLoginNeeded: boolean) => loginStore.set((state) => ({ ...state, isNewLoginNeeded }));

/**
 * Asks for a new login if the error comes from an outdated one, and returns whether it does. Purchases with a sign-in of
 * their own use `canBuy` instead.
 */
export function askForNewLogin(error: unknown): boolean {
  const isNeeded = isSignInMissing(error) && isLoginOutdated();
  if (isNeeded) setNewLoginNeeded(true);
  return isNeeded;
}

export const declineNewLogin = (): void => setNewLoginNeeded(false);

const isEnoughToBuy = ({ isLoggedIn, isOutdated = false }: LoginState): boolean => isLoggedIn && !isOutdated;

/** Whether the traveller can buy without signing in first. */
export const canBuy = (): boolean => isEnoughToBuy(loginStore.get());
export const useCanBuy = (): boolean => isEnoughToBuy(useLoginState()[0]);

/** For code outside of components. */
export const getShownProfile = (): UserProfile | undefined => loginStore.get().userProfile;

export function useLoginState(): [LoginState] {
  return [useSyncExternalStore(loginStore.subscribe, loginStore.get, loginStore.get)];
}

/** The signed-in traveller's profile and a function to replace it. */
export function useUserProfile(): [UserProfile | undefined, typeof setUserProfileState] {
  const [{ userProfile }] = useLoginState();
  return [userProfile, replaceUserProfile];
}
