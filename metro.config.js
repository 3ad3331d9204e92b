import { join } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

const timeZones = join(import.meta.dirname, 'app/core/formatting/timeZones.json');

/** The settings of every app that is built here, which lies in the given folder. */
export function configure(project) {
  const config = getDefaultConfig(project);
  config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
  config.resolver.resolveRequest = (context, name, platform) =>
    name === './data/packed/latest.json' // of moment-timezone: the whole world's zones, ten times as large
      ? { type: 'sourceFile', filePath: timeZones }
      : context.resolveRequest(context, name, platform);
  /** A module runs when it is first used, not when the app starts. */
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
  return config;
}

export default configure(import.meta.dirname);
