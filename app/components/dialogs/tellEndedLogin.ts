import { endedLoginAtom } from '../../core/session/endedLogin';
import { appStore } from '../../core/state/appStore';
import { txt } from './alertTexts';
import { showAlert } from './useAlertState';

/**
 * For what hasn't been done, on a screen that stays when a login ends by itself: if that is the reason, says so, and what to log in
 * for. Gives whether it is.
 */
export function tellEndedLogin(advice: string): boolean {
  if (appStore.get(endedLoginAtom) === null) return false;
  showAlert({ title: txt('signed_out'), defaultText: advice });
  return true;
}
