import { useAtom } from 'jotai';
import { getTavoErrorMessageOrDefaultText } from '../../core/http/TavoError';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

/** The app-wide alert on screen; null for none. */
export type AlertState = { message?: string; onClose?: (() => void) | undefined } | null;

interface AlertRequest {
  /** Shown unless the backend has sent a message of its own with the error. */
  defaultText: string;
  error?: unknown;
  onClose?: () => void;
}

const alertAtom = createAtom<AlertState>({ key: GlobalStateKeys.Alert, default: null });

/** There is one alert: a second one takes the place of the first, whose `onClose` is not called. */
export function useAlertState() {
  const [alertState, setAlertState] = useAtom(alertAtom);
  const showAlert = ({ defaultText, error, onClose }: AlertRequest) =>
    setAlertState({ message: getTavoErrorMessageOrDefaultText(defaultText, error), onClose });
  return { alertState, setAlertState: setAlertState as (state: AlertState) => void, showAlert };
}
