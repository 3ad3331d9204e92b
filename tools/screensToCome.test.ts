/** @jest-environment node */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { screensToCome } from '../app/core/navigation/screensToCome.ts';

test('no door stays shut before a screen that is built', () => {
  const screens = join(__dirname, '../app/screens');
  const files = globSync('**/*.{ts,tsx}', { cwd: screens }).map((file) => readFileSync(join(screens, file), 'utf8'));
  const standIns = new Set(files.flatMap((file) => [...file.matchAll(/notBuilt\('(\w+)'\)/g)].map(([, name]) => name)));
  expect(screensToCome.filter((screen) => !standIns.has(screen))).toEqual([]);
});
