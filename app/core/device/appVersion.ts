import { buildSettings } from '../../platform/buildSettings';
import { updates } from '../../platform/updates';
import { getNativeAppVersion } from './hostBridge';

export const jsBundleVersion = 635;

export const getJSBundleVersion = () => String(jsBundleVersion);

export const isDevEnvironment = () => buildSettings.ENV === 'dev';
export const isProdEnvironment = () => buildSettings.ENV === 'production';

/** The host's version and the script's. In test builds the script's version is the name of the running update. */
export async function getAppVersionSemver(): Promise<string> {
  const nativeVersion = await getNativeAppVersion();
  const update = isProdEnvironment() ? null : await updates.getRunningUpdate();
  return `${nativeVersion}-${update?.description || getJSBundleVersion()}`;
}

export async function getAppVersionText(): Promise<string> {
  return isProdEnvironment() ? getJSBundleVersion() : getAppVersionSemver();
}
