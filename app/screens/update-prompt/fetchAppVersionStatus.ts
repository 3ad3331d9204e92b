import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetch } from '../../core/http/baseFetch';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { buildSettings } from '../../platform/buildSettings';
import { VersionStatusResults, VersionStatusResultsDecoder } from './VersionStatusResults';

const AppVersionStatusDecoder = JsonDecoder.object(
  { versionStatus: VersionStatusResultsDecoder },
  'AppVersionStatusObject',
);

/** Checks the app's version, which the backend reads from the headers. A failed check never blocks the app. */
export async function fetchAppVersionStatus(): Promise<{ versionStatus: VersionStatusResults }> {
  try {
    const answer = await baseFetch(`${buildSettings.BASE_URL}/user/app-util/check-version`, { method: 'GET' });
    return await AppVersionStatusDecoder.decodeToPromise(answer);
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'Could not fetch app version status', error);
    return { versionStatus: VersionStatusResults.NO_UPDATE_AVAILABLE };
  }
}
