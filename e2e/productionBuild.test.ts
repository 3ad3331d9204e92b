import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { expect, test } from '@playwright/test';
import { startBackend } from '../backend/startBackend.ts';
import { listBuildSettings } from '../tools/listBuildSettings.ts';

const names = listBuildSettings().filter((name) => name !== 'EXPO_PUBLIC_ENV');
/** Addresses that don't exist. */
const madeUp = Object.fromEntries(names.map((name) => [name, `https://${name.replaceAll('_', '.')}.invalid`]));

/** Builds the production app with only these settings. */
const build = (folder: string, settings: Record<string, string>) =>
  promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
    {
      env: {
        ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))),
        ...settings,
        NODE_ENV: 'production',
        EXPO_PUBLIC_ENV: 'production',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
      },
    },
  );

test('a production build names every setting that is missing or empty', async ({ browserName: _ }, info) => {
  const failure = await build(info.outputPath('app'), { [names[0] ?? '']: '' }).catch(({ stderr }) => stderr);
  expect(failure.match(/EXPO_PUBLIC_\w+/g)).toEqual(names);
});

test('a production build names a setting whose address is invalid', async ({ browserName: _ }, info) => {
  const settings = { ...madeUp, EXPO_PUBLIC_TAXI_BASE_URL: 'taxi.invalid' };
  const failure = await build(info.outputPath('app'), settings).catch(({ stderr }) => stderr);
  expect(failure.match(/EXPO_PUBLIC_\w+/g)).toEqual(['EXPO_PUBLIC_TAXI_BASE_URL']);
});

test('a complete production build shows the welcome, and never calls the local backend', async ({ page }, info) => {
  await build(info.outputPath('app'), madeUp);
  const backend = await startBackend({ app: info.outputPath('app') });
  const asked = new Set<string>();
  await page.route(/\.invalid/, (route) => {
    asked.add(new URL(route.request().url()).origin);
    return route.abort();
  });
  await page.goto(backend.address);
  await expect(page.getByRole('heading', { name: 'Velkommen til Tavo!' })).toBeVisible();
  await expect.poll(() => [...asked]).toContain(madeUp.EXPO_PUBLIC_BASE_URL?.toLowerCase());
  expect(backend.world.requests).toEqual([]);
  await backend.stop();
});
