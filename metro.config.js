import { resolve } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';
import { listBuildSettings } from './tools/listBuildSettings.ts';
import { packBarcodes } from './tools/packBarcodes.ts';

/** What packages bring along, and the app needs only a part of, or nothing. */
const SMALLER = {
  'bwip-js': packBarcodes(import.meta.dirname), // it would draw a hundred kinds of codes
  './data/packed/latest.json': 'app/core/formatting/timeZones.json', // of moment-timezone: the whole world's zones, ten times as large
  'linkify-it': 'app/platform/noLinkFinder.ts', // of markdown-it: it would find addresses that aren't marked as links
};

/** Entrances of packages that leave out what the app never asks them for. */
const NARROWER = {
  entities: 'entities/decode', // of markdown-it, which reads such as &amp; and writes none
};

/** Without its settings an app would never start or, worse, take the local backend and its payments for real. */
function findFaultOfSettings() {
  const { EXPO_PUBLIC_ENV: env } = process.env;
  // The release build of a phone's host embeds the app; all others are for trying and testing.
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
  error.stack = undefined; // it would say it all again
  throw error;
}

/** The settings of every app that is built here, which lies in the given folder. */
export function configure(project) {
  const config = getDefaultConfig(project);
  config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
  config.resolver.resolveRequest = (context, name, platform) =>
    name in SMALLER
      ? { type: 'sourceFile', filePath: resolve(import.meta.dirname, SMALLER[name]) }
      : context.resolveRequest(context, NARROWER[name] ?? name, platform);
  /** A module runs when it is first used, not when the app starts. */
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
  return config;
}

export default configure(import.meta.dirname);
