// Starts the app in a browser against the local backend, on one address. With --phone, phones in the same network reach
// both the backend and the bundler.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { createInterface } from 'node:readline';
import { startBackend } from '../backend/startBackend.ts';

const PORT = Number(process.env.PORT || 4000);
if (!(PORT > 0 && PORT <= 60_000)) {
  console.error('PORT must be a number up to 60000: the bundler takes a higher port');
  process.exit(1);
}
const bundlerPort = await findFreePort(PORT + 4081);
const isForPhone = process.argv.includes('--phone');
const bundlerAddress = `http://localhost:${bundlerPort}`;

/** This machine's address in the local network. */
const ownHost = isForPhone
  ? Object.values(networkInterfaces())
      .flatMap((addresses) => addresses ?? [])
      .find(({ family, internal }) => family === 'IPv4' && !internal)?.address
  : 'localhost';
if (!ownHost) {
  console.error('This machine is in no network');
  process.exit(1);
}
const backendForPhones = `http://${ownHost}:${PORT}`;

const backend = await startBackend({
  port: PORT,
  app: bundlerAddress,
  ...(isForPhone && { host: '0.0.0.0' }),
}).catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken; set PORT to another` : error);
  process.exit(1);
});
const bundler = spawn('expo', ['start', isForPhone ? '--lan' : '--localhost', '--port', String(bundlerPort)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    EXPO_PUBLIC_LOCAL_BACKEND: backendForPhones,
    ...process.env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_UNSTABLE_HEADLESS: '1',
    CI: '',
  },
});

// Skips the line with the bundler's own address, which has no backend.
createInterface(bundler.stdout).on('line', (line) => {
  if (!/^(Waiting on|Logs for your project)/.test(line)) console.log(line);
});

let isStopping = false;
const stop = (code: number) => {
  isStopping = true;
  bundler.kill();
  backend.stop().finally(() => process.exit(code));
};
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
bundler.on('exit', () => {
  if (isStopping) return;
  console.error('The bundler has ended, and nothing runs without it');
  stop(1);
});

console.log('Building the app …');
const firstScript = await buildStart();
console.log(`Tavo runs at ${backend.address}`);
if (isForPhone) console.log(`A development build opens it from http://${ownHost}:${bundlerPort}`);

// Screens are only built when they are first opened. Those that a purchase needs are built here already.
for (const [, script = ''] of firstScript.matchAll(/"([^"]+\/(?:TravelPlannerStack|bookingStacks)\.bundle[^"]*)"/g)) {
  await build(script).catch(() => {});
}

/** Another project may be using the first port. */
async function findFreePort(first: number): Promise<number> {
  const server = createServer();
  const isFree = await new Promise<boolean>((resolve) => {
    server.once('error', () => resolve(false));
    server.listen(first, () => server.close(() => resolve(true)));
  });
  return isFree ? first : findFreePort(first + 1);
}

/** Requests the app once, so that it is built before anybody opens the page. */
async function buildStart(): Promise<string> {
  const page = await fetchWhenUp(bundlerAddress);
  const script = /<script src="([^"]+)"/.exec(page)?.[1];
  return script ? build(script) : '';
}

async function build(script: string): Promise<string> {
  return (await fetch(new URL(script, bundlerAddress))).text();
}

async function fetchWhenUp(address: string): Promise<string> {
  for (;;) {
    try {
      return await (await fetch(address)).text();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}
