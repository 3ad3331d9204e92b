import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { getTavoErrorMessageOrDefaultText, isNetworkError } from '../../core/http/TavoError';
import { hasUserInternetAtom } from '../../core/lifecycle/networkState';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { forgetWithTraveller } from '../../core/state/forgetWithTraveller';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { txt } from './alertTexts';

/** The app-wide alert on screen; null for none. */
export type AlertState = { title?: string | undefined; message?: string; onClose?: (() => void) | undefined } | null;

interface AlertRequest {
  /** Instead of the usual one. */
  title?: string | undefined;
  /** Shown unless the backend has sent a message of its own with the error. */
  defaultText: string;
  error?: unknown;
  onClose?: (() => void) | undefined;
}

// The phone's: it may tell how the traveller came to be signed out.
const alertAtom = createAtom<AlertState>({ key: GlobalStateKeys.Alert, owner: 'phone', default: null });

/** Those that tell of a failure: what one traveller couldn't load or do is nothing to the next. */
const failures = new WeakSet<object>();
forgetWithTraveller((set) => set(alertAtom, (shown) => (shown && failures.has(shown) ? null : shown)));

/** What went wrong may have nothing to do with the traveller's order: then that is said first. */
const getOfflineTitle = (error: unknown) =>
  isNetworkError(error) && !appStore.get(hasUserInternetAtom) ? txt('offline') : undefined;

function toAlert({ title, defaultText, error, onClose }: AlertRequest): AlertState {
  const alert = {
    title: title ?? getOfflineTitle(error),
    message: getTavoErrorMessageOrDefaultText(defaultText, error),
    onClose,
  };
  if (error !== undefined) failures.add(alert);
  return alert;
}

/** For what is no component. */
export const showAlert = (request: AlertRequest): void => appStore.set(alertAtom, toAlert(request));

/** There is one alert: a second one takes the place of the first, whose `onClose` is not called. */
export function useAlertState() {
  const [alertState, setAlertState] = useAtom(alertAtom);
  const showAlert = useCallback((request: AlertRequest) => setAlertState(toAlert(request)), [setAlertState]);
  return { alertState, setAlertState: setAlertState as (state: AlertState) => void, showAlert };
}
