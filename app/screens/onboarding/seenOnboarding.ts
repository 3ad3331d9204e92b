import { createStoredFlag } from '../../core/storage/createStoredFlag';

// Defaults to true if it can't be read, because a welcome screen would cover the traveller's ticket.
const hasSeen = createStoredFlag('@onboardingSplashScreen:key', false, true);

export const getUserHasSeenOnboardingSplashScreen = hasSeen.read;
export const setUserHasSeenOnboardingSplashScreen = hasSeen.write;

/** Makes the next start show the welcome screen again. */
export const clearUserStateFromAsyncStorage = (): Promise<void> => hasSeen.write(false);
