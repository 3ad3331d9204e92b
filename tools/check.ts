// Runs all checks and counts what passed. With --phones it also builds the app for Android and iOS and runs the tests
// for phones; with --quick it stops after types, lint and imports.
import { spawn } from 'node:child_process';
import { findBadImports } from './findBadImports.ts';

interface Outcome {
  name: string;
  passed: number;
  failed: number;
}

const isWithPhones = process.argv.includes('--phones');
const isQuick = process.argv.includes('--quick');
const outcomes: Outcome[] = [];
/** Most errors of types are the same for every platform, and are shown once. */
const shownOutputs = new Set<string>();

/**
 * Runs a command and reads the counts from its output, or uses its exit code. Shows the output on failure or, with
 * `isShownAtOnce`, while it runs, so that a run that is killed has said where it was.
 */
function run(
  name: string,
  command: string,
  count?: (output: string) => Pick<Outcome, 'passed' | 'failed'> | undefined,
  isShownAtOnce = false,
) {
  const started = Date.now();
  return new Promise<void>((resolve) => {
    const child = spawn(command, { shell: true, env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
        if (isShownAtOnce) process.stdout.write(text);
      });
    }
    child.on('close', (code) => {
      const counted = count?.(output) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
      // If a command fails without a failed test, the command itself counts as one failure.
      const failed = code !== 0 && counted.failed === 0 ? 1 : counted.failed;
      outcomes.push({ name, passed: counted.passed, failed });
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${failed ? '✗' : '✓'} ${name} (${seconds} s)`);
      if (failed && !isShownAtOnce) console.log(shownOutputs.has(output) ? 'The same as above\n' : output);
      shownOutputs.add(output);
      resolve();
    });
  });
}

/** Jest and Playwright end with lines such as "Tests: 1 failed, 20 passed" and "20 passed (3s)". */
function countTests(output: string) {
  const lines = output.split('\n').filter((line) => /^(Tests:|\s+\d+ (passed|failed|flaky))/.test(line));
  const sum = (word: string) =>
    lines.reduce((total, line) => total + Number(new RegExp(`(\\d+) ${word}`).exec(line)?.[1] ?? 0), 0);
  const [passed, failed] = [sum('passed'), sum('failed')];
  return passed + failed > 0 ? { passed, failed } : undefined;
}

function checkImports() {
  const found = findBadImports('.');
  outcomes.push({ name: 'imports', passed: found.length ? 0 : 1, failed: found.length });
  console.log([`${found.length ? '✗' : '✓'} imports`, ...found].join('\n'));
}

/** One after the other, because the first build empties the output folder. */
async function buildApps() {
  await run('bundle for browsers', 'expo export --platform web --output-dir dist');
  if (isWithPhones) await run('bundles for Android and iOS', 'node e2e/phones/buildApp.ts');
}

/** Checks that the phones' engine can compile the app, as it may not support all that Node does. */
function compileApps() {
  const compiler = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`;
  const compile = `${compiler} -O0 -w -emit-binary -out /dev/null`;
  return `for app in dist/phones/_expo/static/js/*/*.js; do ${compile} $app || exit 1; done`;
}

checkImports();
await Promise.all([
  run('types for iOS', 'tsc -p tsconfig.json'),
  run('types for Android', 'tsc -p tsconfig.android.json'),
  run('types for browsers', 'tsc -p tsconfig.web.json'),
  run('types of tools and tests', 'tsc -p tsconfig.node.json'),
  run('lint and format', 'biome check --error-on-warnings'),
  run('icons as drawn', 'node tools/icons/build.ts --check'),
]);
if (!isQuick) {
  await Promise.all([
    run('unit tests', 'jest --silent --forceExit', countTests),
    buildApps(),
    isWithPhones && run('native projects', 'node tools/checkNativeProjects.ts'),
  ]);
  const journeys = 'playwright test --reporter=list,./tools/SlowJourneys.ts';
  await run('journeys', `sh tools/installBrowser.sh && ${journeys}`, countTests, true);
  if (isWithPhones) {
    await Promise.all([
      run('journeys on phones', 'playwright test --config e2e/phones', countTests),
      run('bytecode for phones', compileApps()),
    ]);
  }
}

const total = (key: 'passed' | 'failed') => outcomes.reduce((sum, outcome) => sum + outcome[key], 0);
console.log(`${total('passed')} passed, ${total('failed')} failed`);
// No `process.exit`, which would cut off output that hasn't been read yet.
process.exitCode = total('failed') ? 1 : 0;
