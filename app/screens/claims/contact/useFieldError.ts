import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { useShowError } from '../useShowError';

/** Says what is wrong with a field's value when asked to, and takes that back once the value will do. */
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
