import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

const timeZones = join(import.meta.dirname, 'app/core/formatting/timeZones.json');

/** A production build without one of its settings would never start. */
function checkBuildSettings() {
  const { EXPO_PUBLIC_ENV: env = 'dev' } = process.env;
  if (!['dev', 'test1', 'production'].includes(env)) throw new Error(`EXPO_PUBLIC_ENV is "${env}"`);
  const source = readFileSync(join(import.meta.dirname, 'app/platform/buildSettings.ts'), 'utf8');
  const missing = [...new Set(source.match(/EXPO_PUBLIC_[A-Z0-9_]+/g))].filter((name) => !(name in process.env));
  if (env === 'production' && missing.length) throw new Error(`Missing build settings: ${missing.join(', ')}`);
}
checkBuildSettings();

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
