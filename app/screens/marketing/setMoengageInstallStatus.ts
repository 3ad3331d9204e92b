import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { jsBundleVersion } from '../../core/device/appVersion';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { keyValueStore } from '../../platform/keyValueStore';
import { marketing } from '../../platform/marketing';

const KEY = 'SAVED_APP_VERSION';

async function getSavedVersion(): Promise<number | undefined> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored ? await JsonDecoder.number.decodeToPromise(JSON.parse(stored)) : undefined;
  } catch (error) {
    remoteLogger.error(LogSource.APP_SETUP, 'Failed to parse saved app version', error);
    return undefined;
  }
}

/** Reports a new installation or an update to the marketing service, once each. */
export async function setMoengageInstallStatus(): Promise<void> {
  const saved = await getSavedVersion();
  if (!saved) marketing.setAppStatus('INSTALL');
  else if (saved < jsBundleVersion) marketing.setAppStatus('UPDATE');
  keyValueStore
    .setItem(KEY, JSON.stringify(jsBundleVersion))
    .catch((error) => remoteLogger.error(LogSource.APP_SETUP, 'Failed to save app version', error));
}
