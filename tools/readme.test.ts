import { execSync } from 'node:child_process';
import { existsSync, globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const pages = ['README.md', ...globSync('docs/*.md')].map((file) => ({ file, text: readFileSync(file, 'utf8') }));

test('docs/release.md describes every native module that the app calls', () => {
  const release = readFileSync('docs/release.md', 'utf8');
  const [command = ''] = /^sed .+NativeModules.+$/m.exec(release) ?? [];
  const modules = execSync(command, { encoding: 'utf8' }).trim().split('\n');
  expect(modules).toContain('BrenkNativeBridge');
  expect(modules.filter((name) => !release.includes(`\`${name}\``))).toEqual([]);
});

/** These look like paths but aren't any. */
const OTHERS = ['tab/varsler', 'android/', 'ios/', 'home/'];

test('every path and link in the README and docs/ exists', () => {
  const isThere = (path: string) =>
    ['', 'app/', 'app/core/'].some((folder) =>
      ['', '.ts', '.tsx'].some((ending) => existsSync(folder + path + ending)),
    );
  const paths = pages.flatMap(({ text }) => [...text.matchAll(/`([\w.-]+\/[\w./-]*)`/g)].map(([, path = '']) => path));
  const links = pages.flatMap(({ file, text }) =>
    [...text.matchAll(/(?:\]\(|src=")([^)"#:]+)/g)].map(([, link = '']) => join(dirname(file), link)),
  );
  expect(paths.length).toBeGreaterThan(100);
  expect(links).toEqual(expect.arrayContaining(['docs/architecture.md', 'docs/images/screens.webp']));
  expect([
    ...paths.filter((path) => !OTHERS.includes(path) && !isThere(path)),
    ...links.filter((link) => !existsSync(link)),
  ]).toEqual([]);
});
