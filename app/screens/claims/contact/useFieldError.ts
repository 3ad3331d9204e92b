import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { useShowError } from '../useShowError';

/** Returns a function that shows the error in a snackbar. The error disappears once the value is valid. */
export function useFieldError(isValid: boolean, error: string | undefined) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const showError = useShowError();
  useEffect(() => {
    if (!isValid || !error) return;
    setSnackbar((shown) => (shown.text === error ? { text: null, variant: null } : shown));
  }, [isValid, error, setSnackbar]);
  return () => {
    if (!isValid && error) showError(error);
  };
}
