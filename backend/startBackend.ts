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
  /** The network address to listen on. If left out, only this machine can connect. */
  host?: string;
  /** The folder of the built app, or the address of a bundler that builds it. */
  app?: string;
  /** The backend's time at its start. */
  now?: Date;
  /** The state in which the backend starts. */
  scenario?: ScenarioName;
}

export interface Backend {
  address: string;
  /** The backend's whole state, which tests can read and change. */
  readonly world: World;
  /** Makes requests fail whose path starts with `failure.path`. */
  fail(failure: Failure): void;
  /** Resets the state, as after a restart. */
  reset(scenario?: ScenarioName): void;
  stop(): Promise<void>;
}

/** Starts a small version of the operator's services, in memory and on the same origin as the app. */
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
  // Without this, an idle connection may be closed just as the next request arrives, which looks like a network error
  // to the client.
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
