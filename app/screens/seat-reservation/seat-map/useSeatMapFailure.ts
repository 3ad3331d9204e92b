import { useState } from 'react';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';

/** The error in a dialog. The text stays the same during the closing animation. */
export function useSeatMapFailure(defaultText: string) {
  const [failure, setFailure] = useState({ isShown: false, text: defaultText });
  return {
    ...failure,
    fail: (error?: unknown, ownText = defaultText) =>
      setFailure({ isShown: true, text: getTavoErrorMessageOrDefaultText(ownText, error) }),
    /** Returns a handler that closes the dialog and then calls `andThen`. */
    closing: (andThen?: () => void) => () => {
      setFailure(({ text }) => ({ isShown: false, text }));
      andThen?.();
    },
  };
}
