import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { AsyncStorageAction, logAsyncStorageError } from '../../../core/storage/keyValueStorage';
import { keyValueStore } from '../../../platform/keyValueStore';
import { showSystemAlert } from '../../../platform/systemAlert';
import { stepfareCardActionTexts as text } from './stepfareCardActionTexts';

const KEY = 'rebuyLadderfareLocationSettings';

function tellFailure(action: AsyncStorageAction, error: unknown): void {
  logAsyncStorageError(action, KEY, error);
  remoteLogger.error(
    LogSource.LADDERFARE,
    `Failed to ${action} storage state for rebuy ladderfare location settings`,
    error,
  );
}

/** The stored value, or null if the traveller was never asked for the position. */
export function getStorageStateForRebuyLadderfareLocationSettings(): Promise<string | null> | undefined {
  try {
    return keyValueStore.getItem(KEY);
  } catch (error) {
    tellFailure(AsyncStorageAction.GET, error);
    return undefined;
  }
}

export function setStorageStateHiddenForRebuyLadderfareLocationSettings(value: unknown): void {
  try {
    keyValueStore.setItem(KEY, JSON.stringify(value)).catch(doNothingAndReturnUndefined);
  } catch (error) {
    tellFailure(AsyncStorageAction.SET, error);
  }
}

/** Explains why the app asks for the position and where to allow it. */
export const permissionsPrompt = (onSettings: () => void, onLater: () => void): void =>
  showSystemAlert({
    title: text('quick_buy_alert_title'),
    message: text('quick_buy_alert_message'),
    no: text('settings'),
    yes: text('settings_later'),
    onNo: onSettings,
    onYes: onLater,
  });
