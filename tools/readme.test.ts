import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

test('the README tells of each native module that the app calls', () => {
  const readme = readFileSync('README.md', 'utf8');
  const [command = ''] = /^sed .+NativeModules.+$/m.exec(readme) ?? [];
  const modules = execSync(command, { encoding: 'utf8' }).trim().split('\n');
  expect(modules).toContain('BrenkNativeBridge');
  expect(modules.filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});
