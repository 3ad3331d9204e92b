import type { UserProfile } from './session/UserProfile';
import type { Language } from './texts/Language';

/** The few calls that the core makes to features above it. */
export interface FeatureCalls {
  getUserProfile(userId: string): Promise<UserProfile>;
  updatePushToken(userId: string): void;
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
  setMoengageLanguage: () => {},
  trackScreenViewToMoengange: () => {},
  logOutOfMarketing: () => {},
};

/** Read it at the moment of the call: the shell fills it before the first screen. */
export const featureCalls: Readonly<FeatureCalls> = calls;

export function connectFeatures(features: FeatureCalls): void {
  Object.assign(calls, features);
}
