import { useState } from 'react';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';

/** The failure that a dialog tells; its text stays while the dialog leaves. */
export function useSeatMapFailure(defaultText: string) {
  const [failure, setFailure] = useState({ isShown: false, text: defaultText });
  return {
    ...failure,
    fail: (error?: unknown, ownText = defaultText) =>
      setFailure({ isShown: true, text: getTavoErrorMessageOrDefaultText(ownText, error) }),
    /** Closes the dialog and goes on with what its button stands for. */
    closing: (andThen?: () => void) => () => {
      setFailure(({ text }) => ({ isShown: false, text }));
      andThen?.();
    },
  };
}
