import { join } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';
import { listBuildSettings } from './tools/listBuildSettings.ts';

const timeZones = join(import.meta.dirname, 'app/core/formatting/timeZones.json');

/** Without its settings an app would never start or, worse, take the local backend and its payments for real. */
function checkBuildSettings() {
  const { EXPO_PUBLIC_ENV: env } = process.env;
  // The release build of a phone's host embeds the app; all others are for trying and testing.
  if (!env && !process.argv.includes('export:embed')) return;
  const isKnown = ['dev', 'test1', 'production'].includes(env);
  const missing =
    env === 'production' ? listBuildSettings(import.meta.dirname).filter((name) => !process.env[name]) : [];
  if (isKnown && !missing.length) return;
  const error = new Error(
    isKnown
      ? `These build settings are missing:\n${missing.join('\n')}`
      : `EXPO_PUBLIC_ENV is "${env ?? ''}". It must be "production", "test1" or "dev"`,
  );
  error.stack = undefined; // it would say it all again
  throw error;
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
