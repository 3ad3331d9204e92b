import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { getTavoErrorMessageOrDefaultText, isNetworkError } from '../../core/http/TavoError';
import { hasUserInternetAtom } from '../../core/lifecycle/networkState';
import { askForNewLogin } from '../../core/session/loginState';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { forgetWithTraveller } from '../../core/state/forgetWithTraveller';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { txt } from './alertTexts';

/** The alert that is shown; null for none. */
export type AlertState = { title?: string | undefined; message?: string; onClose?: (() => void) | undefined } | null;

interface AlertRequest {
  /** Replaces the usual title. */
  title?: string | undefined;
  /** Shown if the error has no message from the backend. */
  defaultText: string;
  error?: unknown;
  onClose?: (() => void) | undefined;
}

// Not cleared on sign-out, since it may say why the traveller was signed out.
const alertAtom = createAtom<AlertState>({ key: GlobalStateKeys.Alert, owner: 'phone', default: null });

/** Alerts about failures. They are removed on sign-out, since they don't concern the next traveller. */
const failures = new WeakSet<object>();
forgetWithTraveller((set) => set(alertAtom, (shown) => (shown && failures.has(shown) ? null : shown)));

/** A title saying that the phone is offline, so that travellers don't suspect their order. */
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

/** If an outdated login caused the failure, asks for a new one instead: no explanation would help the traveller. */
function show(request: AlertRequest, setAlertState: (state: AlertState) => void): void {
  if (askForNewLogin(request.error)) request.onClose?.();
  else setAlertState(toAlert(request));
}

/** For code outside of components. */
export const showAlert = (request: AlertRequest): void => show(request, (state) => appStore.set(alertAtom, state));

/** There is only one alert: a new one replaces the old one, whose `onClose` is not called. */
export function useAlertState() {
  const [alertState, setAlertState] = useAtom(alertAtom);
  const showAlert = useCallback((request: AlertRequest) => show(request, setAlertState), [setAlertState]);
  return { alertState, setAlertState: setAlertState as (state: AlertState) => void, showAlert };
}
