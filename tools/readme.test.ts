import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const readme = readFileSync('README.md', 'utf8');

test('the README tells of each native module that the app calls', () => {
  const [command = ''] = /^sed .+NativeModules.+$/m.exec(readme) ?? [];
  const modules = execSync(command, { encoding: 'utf8' }).trim().split('\n');
  expect(modules).toContain('BrenkNativeBridge');
  expect(modules.filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});

/** Looks like a path but isn't one. */
const OTHERS = ['tab/varsler'];

test('each path in the README exists', () => {
  const paths = [...readme.matchAll(/`([\w.-]+\/[\w./-]*)`/g)].map(([, path = '']) => path);
  expect(paths.length).toBeGreaterThan(50);
  const isThere = (path: string) =>
    ['', 'app/', 'app/screens/', 'app/core/'].some((folder) =>
      ['', '.ts', '.tsx'].some((ending) => existsSync(folder + path + ending)),
    );
  expect(paths.filter((path) => !OTHERS.includes(path) && !isThere(path))).toEqual([]);
});
