import { AppState } from 'react-native';
import { buildSettings } from '../../platform/buildSettings';
import { operatingSystem } from '../../platform/operatingSystem';
import { platformFetch } from '../../platform/platformFetch';
import { getJSBundleVersion } from '../device/appVersion';
import { getNativeAppVersion, getSharedHeaders, UserAuthentication } from '../device/hostBridge';
import { toLoggableError } from '../http/TavoError';
import { getUserId } from '../session/userId';
import type { LogSource } from './LogSource';
import { maskOrderIds } from './maskCodes';

interface LogEntry {
  level: 'INFO' | 'WARN' | 'ERROR';
  source: LogSource;
  message: string;
  data: unknown;
  timestamp: string;
}

const log = (level: LogEntry['level']) => (source: LogSource, message: string, data?: unknown) => {
  logRemote({ level, source, message, data, timestamp: new Date().toISOString() }).catch(() => {});
};

/** The app's only log. Calls return at once and never throw; without a network the entry is lost. */
export const remoteLogger = { info: log('INFO'), warn: log('WARN'), error: log('ERROR') };

export async function logRemote(entry: LogEntry): Promise<void> {
  const appVersion = await getNativeAppVersion();
  const jsBundleVersion = getJSBundleVersion();
  const hasNativeLoginToken = await UserAuthentication.isLoggedIn();
  const userId = getUserId();
  const { terminalinstallationid } = await getSharedHeaders();
  const record = {
    userId,
    hasNativeLoginToken,
    environment: buildSettings.ENV,
    appVersion,
    jsBundleVersion,
    os: operatingSystem.name,
    osVersion: operatingSystem.version,
    terminalinstallationid,
    appState: AppState.currentState,
    ...entry,
  };
  const body = maskOrderIds(JSON.stringify(record, (_key, value) => toLoggableError(value) ?? null));
  await platformFetch(buildSettings.APP_LOGGER_URL, { method: 'POST', body });
}

/** Logs an error and returns the data, for decoders that accept bad answers. */
export function logAndReturnResult<Data>(message: string, source: LogSource, data: Data): Data {
  remoteLogger.error(source, message, { data });
  return data;
}
