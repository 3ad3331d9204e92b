/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { findBadImports } from './findBadImports.ts';

let folder: string;
const plant = (files: Record<string, string>) => {
  for (const [file, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), text);
  }
};

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'imports-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

test('finds a cycle that exists in the browser only', () => {
  plant({
    'core/a.ts': "import { b } from './b';",
    'core/b.web.ts': "import { a } from './a';",
    'core/b.native.ts': 'export const b = 1;',
  });
  expect(findBadImports(folder)).toEqual([expect.stringContaining('core/b.web.ts')]);
});

test('finds an import of a floor above, also of a type', () => {
  plant({ 'core/a.ts': "import type { B } from '../screens/b';", 'screens/b.ts': 'export type B = 1;' });
  expect(findBadImports(folder)).toEqual(['upwards: core/a.ts > screens/b.ts']);
});

test('lets two files name each other’s types', () => {
  plant({ 'core/a.ts': "import type { B } from './b';", 'core/b.ts': "import type { A } from './a';" });
  expect(findBadImports(folder)).toEqual([]);
});
