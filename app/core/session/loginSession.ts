import { doLogOut, getLoginGeneration } from '../auth/loginInfo';
import {
  clearLoginContext,
  getUserIdFromNative,
  reloadWidgets,
  saveBasicUserInfoInNative,
  UserAuthentication,
} from '../device/hostBridge';
import { featureCalls } from '../featureCalls';
import { inTime } from '../lifecycle/inTime';
import { appStore } from '../state/appStore';
import { loadOfTraveller } from '../state/forgetWithTraveller';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { bringBackStored } from '../storage/travellersKeys';
import { endedLoginAtom } from './endedLogin';
import { clearLoginState, getShownProfile, setUserProfileState } from './loginState';
import { clearUserId, getUserId, setUserId } from './userId';

export interface LoginData {
  username: string;
  password: string;
  coldToken: string;
  userId: string;
}

/** The one place that signs a user in after the identity provider has, and that signs out everywhere. */
export const loginSession = {
  /** Rejects when the host or the profile request fails, or when another login has begun; what is done stays done. */
  async storeLoginState({ username, password, coldToken, userId }: LoginData): Promise<void> {
    const generation = getLoginGeneration();
    const stopIfOver = () => {
      if (generation !== getLoginGeneration()) throw new Error('This login is over');
    };
    featureCalls.updatePushToken(userId);
    await saveBasicUserInfoInNative(username, password, coldToken, userId);
    stopIfOver();
    setUserId(userId);
    // Whoever was here has left: from now on, the backend answers for another.
    const former = getShownProfile();
    if (former && former.userId !== userId) await clearLoginState().catch(doNothingAndReturnUndefined);
    const profile = await featureCalls.getUserProfile(userId);
    stopIfOver();
    await inTime(bringBackStored(userId)); // a store that hangs keeps nobody from their tickets
    stopIfOver();
    await setUserProfileState(profile);
    loadOfTraveller(appStore.set);
  },

  /** A login that ends though the traveller didn't ask for it: the app says so, and awaits them. */
  async expire(userId = getUserId()): Promise<void> {
    if (userId) appStore.set(endedLoginAtom, userId);
    await loginSession.logout();
  },

  async logout(): Promise<void> {
    const cleared = Promise.all([clearLoginContext(), clearLoginState(), doLogOut()]);
    const generation = getLoginGeneration();
    await cleared;
    // A slow host must not take the id of whoever has signed in since, nor their place at the marketing service.
    if (generation === getLoginGeneration()) {
      clearUserId();
      featureCalls.logOutOfMarketing();
    }
    reloadWidgets().catch(doNothingAndReturnUndefined);
  },

  hasLoginToken: () => UserAuthentication.isLoggedIn(),
  getNativeUserId: () => getUserIdFromNative(),
};
