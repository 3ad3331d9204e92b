import { createStoredFlag } from '../../core/storage/createStoredFlag';

const hasSeen = createStoredFlag('hasSeenTaxiOnboarding', true);

/** Also when nothing is stored. */
export const getHasSeenTaxiOnboarding = hasSeen.read;
export const setHasSeenTaxiOnboarding = () => hasSeen.write(true);
/** The next visit begins with the introduction. */
export const resetHasSeenTaxidOnboarding = () => hasSeen.write(false);
