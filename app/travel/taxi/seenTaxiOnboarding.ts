import { createStoredFlag } from '../../core/storage/createStoredFlag';

const hasSeen = createStoredFlag('hasSeenTaxiOnboarding', true);

/** Also true when nothing is stored. */
export const getHasSeenTaxiOnboarding = hasSeen.read;
export const setHasSeenTaxiOnboarding = () => hasSeen.write(true);
/** Shows the introduction again on the next visit. */
export const resetHasSeenTaxidOnboarding = () => hasSeen.write(false);
