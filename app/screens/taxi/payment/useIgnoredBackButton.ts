import { useBackHandler } from '../../../core/navigation/backHandling';

const ignore = () => true;

/** Nobody goes back in the middle of a payment. */
export const useIgnoredBackButton = (): void => useBackHandler(ignore);
