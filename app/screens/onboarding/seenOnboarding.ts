import { createStoredFlag } from '../../core/storage/createStoredFlag';

// A phone that can't tell is hardly new, and a welcome would cover the ticket that the traveller came for.
const hasSeen = createStoredFlag('@onboardingSplashScreen:key', false, true);

export const getUserHasSeenOnboardingSplashScreen = hasSeen.read;
export const setUserHasSeenOnboardingSplashScreen = hasSeen.write;

/** The next start welcomes the traveller again. */
export const clearUserStateFromAsyncStorage = (): Promise<void> => hasSeen.write(false);
