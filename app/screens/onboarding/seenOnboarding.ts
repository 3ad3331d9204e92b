import { createStoredFlag } from '../../core/storage/createStoredFlag';

const hasSeen = createStoredFlag('@onboardingSplashScreen:key');

export const getUserHasSeenOnboardingSplashScreen = hasSeen.read;
export const setUserHasSeenOnboardingSplashScreen = hasSeen.write;

/** The next start welcomes the traveller again. */
export const clearUserStateFromAsyncStorage = (): Promise<void> => hasSeen.write(false);
