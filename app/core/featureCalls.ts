import type { UserProfile } from './session/UserProfile';
import type { Language } from './texts/Language';

/** The few functions of features that the core calls, though features lie above it. */
export interface FeatureCalls {
  getUserProfile(userId: string): Promise<UserProfile>;
  updatePushToken(userId: string): void;
  /** With `isLogin` for signing in or up, otherwise for a change of the account. */
  showSignInFailure(error: unknown, isLogin: boolean): void;
  setMoengageLanguage(language: Language): void;
  trackScreenViewToMoengange(screenName: string): void;
  logOutOfMarketing(): void;
}

function missing(): never {
  throw new Error('The shell has not connected the features yet');
}

const calls: FeatureCalls = {
  getUserProfile: missing,
  updatePushToken: missing,
  showSignInFailure: () => {},
  setMoengageLanguage: () => {},
  trackScreenViewToMoengange: () => {},
  logOutOfMarketing: () => {},
};

/** Don't read its functions at import time: the shell fills them in before the first screen. */
export const featureCalls: Readonly<FeatureCalls> = calls;

export function connectFeatures(features: FeatureCalls): void {
  Object.assign(calls, features);
}
