import { doLogOut, getLoginGeneration } from '../auth/loginInfo';
import {
  clearLoginContext,
  getUserIdFromNative,
  reloadWidgets,
  saveBasicUserInfoInNative,
  UserAuthentication,
} from '../device/hostBridge';
import { featureCalls } from '../featureCalls';
import { wait } from '../lifecycle/wait';
import { waitAtMost } from '../lifecycle/waitAtMost';
import { retryFailedReads } from '../remoteData/failedReads';
import { appStore } from '../state/appStore';
import { reloadTravellerState } from '../state/forgetWithTraveller';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { restoreTravellerData } from '../storage/travellersKeys';
import { endedLoginAtom } from './endedLogin';
import { clearLoginState, getShownProfile, isLoginOutdated, setUserProfileState } from './loginState';
import { clearUserId, getUserId, setUserId } from './userId';
import { withholdUserIdAtom } from './userIdAtom';

export interface LoginData {
  username: string;
  password: string;
  coldToken: string;
  userId: string;
}

/** Milliseconds in which every screen notices a change of the user's id. */
const UNTIL_NOTICED = 50;

/** Signs a user in after the identity provider has, and signs out everywhere. Nothing else does either. */
export const loginSession = {
  /** Rejects if the host or the profile request fails or another login has begun. Completed steps stay done. */
  async storeLoginState({ username, password, coldToken, userId }: LoginData): Promise<void> {
    const generation = getLoginGeneration();
    const stopIfOver = () => {
      if (generation !== getLoginGeneration()) throw new Error('This login is over');
    };
    featureCalls.updatePushToken(userId);
    await saveBasicUserInfoInNative(username, password, coldToken, userId);
    stopIfOver();
    setUserId(userId);
    // Sign the previous user out first: from now on the backend answers for the new one.
    const former = getShownProfile();
    if (former && former.userId !== userId) await clearLoginState().catch(doNothingAndReturnUndefined);
    const profile = await featureCalls.getUserProfile(userId);
    stopIfOver();
    await waitAtMost(restoreTravellerData(userId)); // slow storage must not keep travellers from their tickets
    stopIfOver();
    const wasOutdated = isLoginOutdated();
    if (wasOutdated) {
      // The backend has refused all personal requests so far, so they must be repeated.
      appStore.set(withholdUserIdAtom);
      await wait(UNTIL_NOTICED);
      stopIfOver();
    }
    await setUserProfileState(profile);
    reloadTravellerState(appStore.set);
    if (wasOutdated) retryFailedReads(); // also those that don't depend on the user's id
  },

  /** Ends a login without the traveller's wish. The app tells them, and keeps their data for their return. */
  async expire(userId = getUserId()): Promise<void> {
    if (userId) appStore.set(endedLoginAtom, userId);
    await loginSession.logout();
  },

  async logout(): Promise<void> {
    const cleared = Promise.all([clearLoginContext(), clearLoginState(), doLogOut()]);
    const generation = getLoginGeneration();
    await cleared;
    // If the host was slow, somebody else may have signed in; they must keep their id and their marketing registration.
    if (generation === getLoginGeneration()) {
      clearUserId();
      featureCalls.logOutOfMarketing();
    }
    reloadWidgets().catch(doNothingAndReturnUndefined);
  },

  hasLoginToken: () => UserAuthentication.isLoggedIn(),
  getNativeUserId: () => getUserIdFromNative(),
};
