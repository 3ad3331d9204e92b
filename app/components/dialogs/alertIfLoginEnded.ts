import { endedLoginAtom } from '../../core/session/endedLogin';
import { appStore } from '../../core/state/appStore';
import { txt } from './alertTexts';
import { showAlert } from './useAlertState';

/**
 * Call it when an action failed on a screen that stays open after a login ends by itself. If that is the cause, shows
 * an alert with the advice and returns true.
 */
export function alertIfLoginEnded(advice: string): boolean {
  if (appStore.get(endedLoginAtom) === null) return false;
  showAlert({ title: txt('signed_out'), defaultText: advice });
  return true;
}
