// Builds the production app for Android and iOS, but as a script that Node can run.
import { spawnSync } from 'node:child_process';
import { listBuildSettings } from '../../tools/listBuildSettings.ts';
import { APP, BACKEND, LINKS, SIGN_IN } from './builtApp.ts';

const known: Record<string, string> = {
  EXPO_PUBLIC_ENV: 'production',
  EXPO_PUBLIC_BASE_URL: BACKEND,
  EXPO_PUBLIC_TAXI_BASE_URL: BACKEND,
  EXPO_PUBLIC_APP_LOGGER_URL: `${BACKEND}/log`,
  EXPO_PUBLIC_FEEDBACK_SERVICE_URL: `${BACKEND}/feedback`,
  EXPO_PUBLIC_B2C_BASE_URL: `${BACKEND}/identity`,
  EXPO_PUBLIC_B2C_CLIENT_ID: 'tavo-app',
  EXPO_PUBLIC_B2C_API_SCOPE: 'tavo-api',
  EXPO_PUBLIC_B2C_SIGN_IN: SIGN_IN,
  EXPO_PUBLIC_URL_SCHEME: 'com.tavo',
  EXPO_PUBLIC_UNIVERSAL_LINK_PREFIX: LINKS,
};
const settings = listBuildSettings().map((name) => [name, known[name] ?? `${BACKEND}/${name}`]);
const systems = ['--platform', 'android', '--platform', 'ios'];
const { status } = spawnSync('expo', ['export', ...systems, '--no-bytecode', '--no-minify', '--output-dir', APP], {
  env: { ...process.env, ...Object.fromEntries(settings) },
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
