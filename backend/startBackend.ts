import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { forThisMachine } from './control.ts';
import { createWorld } from './createWorld.ts';
import type { Failure } from './failures.ts';
import type { Routes } from './router.ts';
import { routes } from './routes.ts';
import type { ScenarioName } from './scenarios.ts';
import { isBundler, passOnSocket } from './serveApp.ts';
import { serveRequest } from './serveRequest.ts';
import type { World } from './world.ts';

interface BackendOptions {
  /** Any free port when left out. */
  port?: number;
  /** Which of the machine's addresses answers; this machine alone reaches the one left out. */
  host?: string;
  /** The folder of the built app, or the address of a bundler that builds it. */
  app?: string;
  /** The backend's time at its start. */
  now?: Date;
  /** How its world begins. */
  scenario?: ScenarioName;
}

export interface Backend {
  address: string;
  /** All that it knows, to be read and changed: toggles, accounts, requests, log records. */
  readonly world: World;
  /** Disturbs the answers of the paths that begin so. */
  fail(failure: Failure): void;
  /** Begins anew, as after a start. */
  reset(scenario?: ScenarioName): void;
  stop(): Promise<void>;
}

/** Starts the operator's services in small: everything in memory, app and sign-in page on the same origin. */
export async function startBackend({
  port = 0,
  host = '127.0.0.1',
  app,
  now,
  scenario,
}: BackendOptions = {}): Promise<Backend> {
  let world = createWorld(now, scenario);
  const reset = (next = scenario) => {
    world = createWorld(now, next);
  };
  const allRoutes: Routes = {
    ...routes,
    'POST /control/reset': forThisMachine(({ body }) => {
      reset(body.scenario);
      return { status: 204 };
    }),
  };
  const sockets = new Set<Socket>();
  const server = createServer((request, response) =>
    serveRequest({ world, routes: allRoutes, app }, request, response),
  );
  // Else a busy machine closes a line just as the next request comes in on it, which that one’s sender hears as a lost network.
  server.keepAliveTimeout = 0;
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  if (app && isBundler(app)) {
    server.on('upgrade', (request, socket, head) => passOnSocket(app, request, socket as Socket, head));
  }

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    get world() {
      return world;
    },
    fail: (failure) => void world.failures.unshift(failure),
    reset,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        for (const socket of sockets) socket.destroy();
      }),
  };
}
