import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';

/** Shows an error above the main button. */
export function useShowError() {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  return useCallback((text: string) => setSnackbar({ text, variant: 'error', yPosition: 100 }), [setSnackbar]);
}
