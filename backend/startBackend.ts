import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { type Failure, takeFailure } from './failures.ts';
import { readBearer } from './identity/tokens.ts';
import { type Answer, findHandler, HttpError } from './router.ts';
import { routes } from './routes.ts';
import { passOn, passOnSocket, serveFolder } from './serveApp.ts';
import { createWorld, type World } from './world.ts';

interface BackendOptions {
  /** Any free port when left out. */
  port?: number;
  /** The folder of the built app, or the address of a bundler that builds it. */
  app?: string;
  /** The backend's time at its start. */
  now?: Date;
}

export interface Backend {
  address: string;
  world: World;
  /** Disturbs the answers of the paths that begin so. */
  fail(failure: Failure): void;
  stop(): Promise<void>;
}

/** Starts the operator's services in small: everything in memory, app and sign-in page on the same origin. */
export async function startBackend({ port = 0, app, now }: BackendOptions = {}): Promise<Backend> {
  const world = createWorld(now);
  const isBundler = app?.startsWith('http') ?? false;
  const sockets = new Set<Socket>();

  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    const found = findHandler(routes, request.method ?? 'GET', url.pathname);
    if (request.method === 'OPTIONS') return void response.writeHead(204, allowedOrigins(request)).end();
    if (!found && app && isAppPath(url.pathname)) {
      return isBundler ? passOn(app, request, response) : serveFolder(app, url.pathname, response);
    }
    const answer = await getAnswer(world, request, url, found);
    if (answer) send(request, response, answer);
    else response.destroy();
  });
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  if (app && isBundler)
    server.on('upgrade', (request, socket, head) => passOnSocket(app, request, socket as Socket, head));

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    world,
    fail: (failure) => void world.failures.unshift(failure),
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        for (const socket of sockets) socket.destroy();
      }),
  };
}

const SERVICES =
  /^\/(user|user-data|identity|log|control|location|itinerary|booking|id-ticket|ticket|stepfare|seat)(\/|$)/;
const isAppPath = (path: string) => !SERVICES.test(path);

/** Nothing stands for a connection that ends without an answer. */
async function getAnswer(
  world: World,
  request: IncomingMessage,
  url: URL,
  found: ReturnType<typeof findHandler>,
): Promise<Answer | undefined> {
  const method = request.method ?? 'GET';
  const body = parseBody(await readBody(request));
  if (!/^\/(log|control)/.test(url.pathname)) {
    world.requests.push({ method, path: url.pathname + url.search, headers: request.headers, body });
  }
  const failure = await takeFailure(world, method, url.pathname);
  if (failure?.cut) return undefined;
  if (failure?.broken) return { html: '{', headers: { 'Content-Type': 'application/json' } };
  if (failure) return { status: failure.status ?? 500, json: failure.json ?? {} };
  if (!found) return { status: 404, json: { message: `Nothing is served at ${method} ${url.pathname}` } };
  try {
    const userId = readBearer(world, request.headers.authorization);
    return await found.handler({ world, request, url, params: found.params, body, userId });
  } catch (error) {
    if (error instanceof HttpError) return error.answer;
    console.error(error);
    return { status: 500, json: { message: String(error) } };
  }
}

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks).toString();
}

/** Requests name their content type loosely, so the text itself tells JSON from a form. */
function parseBody(text: string): unknown {
  if (!text) return {};
  return /^\s*[[{"]/.test(text) ? JSON.parse(text) : Object.fromEntries(new URLSearchParams(text));
}

function send(request: IncomingMessage, response: ServerResponse, { status = 200, headers, json, html }: Answer): void {
  // The app reads a body only when its type is exactly this, without a charset.
  const type = html === undefined ? 'application/json' : 'text/html; charset=utf-8';
  const body = html ?? (json === undefined ? '' : JSON.stringify(json));
  response.writeHead(status, { ...(body && { 'Content-Type': type }), ...allowedOrigins(request), ...headers });
  response.end(body);
}

/** The app on a phone's development build asks from another origin. */
const allowedOrigins = ({ headers }: IncomingMessage) => ({
  'Access-Control-Allow-Origin': headers.origin ?? '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
});
