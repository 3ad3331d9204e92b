import { resolve } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';
import { listBuildSettings } from './tools/listBuildSettings.ts';
import { packBarcodes } from './tools/packBarcodes.ts';

/** Modules of packages that are replaced, because the app needs only part of them or nothing. */
const SMALLER = {
  'bwip-js': packBarcodes(import.meta.dirname), // the original draws a hundred kinds of codes
  './data/packed/latest.json': 'app/core/formatting/timeZones.json', // from moment-timezone, ten times as large
  'linkify-it': 'app/platform/noLinkFinder.ts', // from markdown-it: would also turn plain addresses into links
};

/** Smaller entry points of packages, without functions that the app doesn't use. */
const NARROWER = {
  entities: 'entities/decode', // from markdown-it, which decodes entities such as &amp; but encodes none
};

/** Without these settings an app wouldn't start or, worse, would use the local backend's fake payments. */
function findFaultOfSettings() {
  const { EXPO_PUBLIC_ENV: env } = process.env;
  // Only the release build of a phone's host uses "export:embed"; all others are for trying and testing.
  if (!env && !process.argv.includes('export:embed')) return undefined;
  if (!['dev', 'test1', 'production'].includes(env)) {
    return `EXPO_PUBLIC_ENV is "${env ?? ''}". It must be "production", "test1" or "dev"`;
  }
  if (env !== 'production') return undefined;
  const names = listBuildSettings(import.meta.dirname);
  const missing = names.filter((name) => !process.env[name]);
  if (missing.length) return `These build settings are missing:\n${missing.join('\n')}`;
  const isAddress = (name) => /_URL(?!_SCHEME)|_PREFIX/.test(name);
  const wrong = names.filter((name) => isAddress(name) && !/^[\w+.-]+:\/\/./.test(process.env[name]));
  return wrong.length
    ? `These build settings must begin as addresses do, with https://\n${wrong.join('\n')}`
    : undefined;
}

const fault = findFaultOfSettings();
if (fault) {
  const error = new Error(fault);
  error.stack = undefined; // the stack would only repeat the message
  throw error;
}

/** Configures the bundler for the app in the given folder. */
export function configure(project) {
  const config = getDefaultConfig(project);
  config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
  config.resolver.resolveRequest = (context, name, platform) =>
    name in SMALLER
      ? { type: 'sourceFile', filePath: resolve(import.meta.dirname, SMALLER[name]) }
      : context.resolveRequest(context, NARROWER[name] ?? name, platform);
  /** Runs modules when they are first used, not when the app starts. */
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
  return config;
}

export default configure(import.meta.dirname);
