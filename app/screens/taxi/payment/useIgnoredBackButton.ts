import { useBackHandler, useNoSwipeBack } from '../../../core/navigation/backHandling';

const ignore = () => true;

/** Disables the back button during a payment. */
export function useIgnoredBackButton(): void {
  useBackHandler(ignore);
  useNoSwipeBack();
}
