import { createReadStream, existsSync, statSync } from 'node:fs';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, type Socket } from 'node:net';
import { extname, resolve, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css; charset=utf-8',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** The built app's file for a path; its page for every path that isn't a file, since the app reads the address itself. */
export function serveFolder(folder: string, path: string, response: ServerResponse): void {
  const root = resolve(folder);
  const wanted = resolve(root, `.${path}`);
  const isFile = wanted.startsWith(root + sep) && existsSync(wanted) && statSync(wanted).isFile();
  const file = isFile ? wanted : resolve(root, 'index.html');
  // Names with a hash never change their content.
  const cache = /-[0-9a-f]{32}\./.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache';
  response.writeHead(200, {
    'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
    'Cache-Control': cache,
  });
  createReadStream(file).pipe(response);
}

/** Hands a request to the development bundler. */
export function passOn(address: string, request: IncomingMessage, response: ServerResponse): void {
  const { hostname, port } = new URL(address);
  const headers = { ...request.headers, host: `${hostname}:${port}` };
  const onward = forward({ hostname, port, path: request.url, method: request.method, headers }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(response);
  });
  onward.on('error', () => response.writeHead(502).end('The bundler does not answer yet'));
  request.pipe(onward);
}

/** Joins a live-reload socket to the bundler's. */
export function passOnSocket(address: string, request: IncomingMessage, socket: Socket, head: Buffer): void {
  const { hostname, port } = new URL(address);
  const onward = connect(Number(port), hostname, () => {
    const headers = { ...request.headers, host: `${hostname}:${port}`, origin: address };
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
    onward.write([`GET ${request.url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    onward.write(head);
    onward.pipe(socket).pipe(onward);
  });
  const end = () => {
    socket.destroy();
    onward.destroy();
  };
  onward.on('error', end);
  socket.on('error', end);
}
