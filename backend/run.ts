// Runs the backend alone: `node backend/run.ts --app dist`, or with a bundler's address instead of the folder.
import { parseArgs } from 'node:util';
import type { ScenarioName } from './scenarios.ts';
import { startBackend } from './startBackend.ts';

const { values } = parseArgs({
  options: { app: { type: 'string' }, now: { type: 'string' }, scenario: { type: 'string' } },
});
const port = Number(process.env.PORT ?? 4000);

try {
  const backend = await startBackend({
    port,
    app: values.app,
    now: values.now ? new Date(values.now) : undefined,
    scenario: values.scenario as ScenarioName | undefined,
  });
  const stop = () => backend.stop().finally(() => process.exit());
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
  console.log(`Tavo's backend runs at ${backend.address}`);
} catch (error) {
  const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${port} is taken; set PORT to another` : String(error));
  process.exitCode = 1;
}
