import { buildSettings } from '../../platform/buildSettings';
import { updates } from '../../platform/updates';
import { getNativeAppVersion } from './hostBridge';

/** The version number of the script bundle. */
export const jsBundleVersion = 635;

export const getJSBundleVersion = () => String(jsBundleVersion);

export const isDevEnvironment = () => buildSettings.ENV === 'dev';
export const isProdEnvironment = () => buildSettings.ENV === 'production';

/** The host's version and the script's: its number or, in test builds, what the running update calls itself. */
export async function getAppVersionSemver(): Promise<string> {
  const nativeVersion = await getNativeAppVersion();
  const update = isProdEnvironment() ? null : await updates.getRunningUpdate();
  return `${nativeVersion}-${update?.description || getJSBundleVersion()}`;
}

export async function getAppVersionText(): Promise<string> {
  return isProdEnvironment() ? getJSBundleVersion() : getAppVersionSemver();
}
