import { createReadStream, existsSync, statSync } from 'node:fs';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, type Socket } from 'node:net';
import { extname, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream';
import { decodePath } from './router.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** Files from the build. If one is missing, that is an error; other unknown paths belong to the app. */
const BUILT_FILES = /^\/(_expo|assets)\//;
const NAME_WITH_HASH = /[-.][0-9a-f]{32}[.@]/;

export const isBundler = (app: string): boolean => /^https?:/.test(app);

/** Serves the app from the folder of its build, or from the bundler that builds it. */
export function serveApp(app: string, path: string, request: IncomingMessage, response: ServerResponse): void {
  if (isBundler(app)) passOn(app, request, response);
  else serveFolder(app, path, request, response);
}

/** Serves a file of the built app. For any other path it sends the app's page, as the app reads the address itself. */
function serveFolder(folder: string, path: string, request: IncomingMessage, response: ServerResponse): void {
  const root = resolve(folder);
  const wanted = resolve(root, `.${decodePath(path)}`);
  const isFile = wanted.startsWith(root + sep) && existsSync(wanted) && statSync(wanted).isFile();
  const page = resolve(root, 'index.html');
  const isReading = request.method === 'GET' || request.method === 'HEAD';
  if (!isReading || (!isFile && (BUILT_FILES.test(path) || !existsSync(page)))) {
    response.writeHead(404, { 'Content-Type': 'text/plain' }).end('The built app has nothing here');
    return;
  }
  const file = isFile ? wanted : page;
  response.writeHead(200, {
    'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
    // Names with a hash never change their content.
    'Cache-Control': NAME_WITH_HASH.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
  // If the client leaves or the file disappears, both streams are closed.
  pipeline(createReadStream(file), response, () => {});
}

function passOn(address: string, request: IncomingMessage, response: ServerResponse): void {
  const { hostname, port } = new URL(address);
  const headers = { ...request.headers, host: `${hostname}:${port}` };
  const onward = forward({ hostname, port, path: request.url, method: request.method, headers }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    pipeline(answer, response, () => {});
  });
  onward.on('error', () => {
    if (response.headersSent) response.destroy();
    else response.writeHead(502).end('The bundler does not answer yet');
  });
  response.on('close', () => response.writableFinished || onward.destroy());
  request.pipe(onward);
}

/** Connects a live-reload socket to the bundler. */
export function passOnSocket(address: string, request: IncomingMessage, socket: Socket, head: Buffer): void {
  const { hostname, port } = new URL(address);
  const onward = connect(Number(port), hostname, () => {
    const headers = { ...request.headers, host: `${hostname}:${port}`, origin: address };
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
    onward.write([`GET ${request.url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    onward.write(head);
    onward.pipe(socket).pipe(onward);
  });
  for (const [one, other] of [
    [socket, onward],
    [onward, socket],
  ] as const) {
    one.on('error', () => one.destroy());
    one.on('close', () => other.destroy());
  }
}
