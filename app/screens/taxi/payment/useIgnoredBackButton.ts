import { useBackHandler, useNoSwipeBack } from '../../../core/navigation/backHandling';

const ignore = () => true;

/** Nobody goes back in the middle of a payment. */
export function useIgnoredBackButton(): void {
  useBackHandler(ignore);
  useNoSwipeBack();
}
