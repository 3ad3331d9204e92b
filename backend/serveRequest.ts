import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
import { takeFailure } from './failures.ts';
import { readBearer } from './identity/tokens.ts';
import { type Answer, findHandler, HttpError, type Routes } from './router.ts';
import { serveApp } from './serveApp.ts';
import { isServicePath } from './servicePaths.ts';
import { readLanguage, translateAnswer } from './translateAnswer.ts';
import type { RecordedRequest, World } from './world.ts';

interface Served {
  world: World;
  routes: Routes;
  /** The folder of the built app, or a bundler's address. */
  app: string | undefined;
}

const records = new WeakMap<IncomingMessage, RecordedRequest>();

/** Always sends some answer, so that no request can crash the backend. */
export async function serveRequest(served: Served, request: IncomingMessage, response: ServerResponse): Promise<void> {
  try {
    await serve(served, request, response);
  } catch (error) {
    const hasClientGone = request.socket.destroyed;
    if (!hasClientGone && !(error instanceof HttpError)) console.error(error);
    if (hasClientGone || response.headersSent) response.destroy();
    else send(request, response, error instanceof HttpError ? error.answer : describeFault(error));
  }
}

const describeFault = (error: unknown): Answer => ({ status: 500, json: { message: String(error) } });

async function serve({ world, routes, app }: Served, request: IncomingMessage, response: ServerResponse) {
  const { method = 'GET', headers } = request;
  if (method === 'OPTIONS') return send(request, response, { status: 204 });
  response.setHeader('Date', world.now().toUTCString());
  const url = URL.parse(request.url ?? '/', `http://${headers.host}`);
  if (!url) throw new HttpError(400, 'The address can’t be read');
  const path = url.pathname;
  const found = findHandler(routes, method, path);
  const isForApp = !found && app !== undefined && !isServicePath(path);
  const bytes = isForApp ? undefined : await readBody(request);
  const isUpload = headers['content-type']?.startsWith('multipart/form-data') ?? false;
  const body = bytes && (isUpload ? await parseUpload(bytes, headers) : parseBody(bytes.toString()));
  if (!isForApp) record(world, request, url, isUpload ? {} : body);

  const failure = path.startsWith('/control/') ? undefined : await takeFailure(world, method, path);
  if (failure === 'cut') return void response.destroy();
  if (failure) return send(request, response, failure);
  if (isForApp) return serveApp(app, path, request, response);
  if (!found) throw new HttpError(404, `Nothing is served at ${method} ${path}`);
  const userId = readBearer(world, headers.authorization);
  send(request, response, await found.handler({ world, request, url, params: found.params, body, userId }));
}

/** Records a request for tests. Map tiles are left out, and so is everything typed on the sign-in pages. */
function record(world: World, request: IncomingMessage, url: URL, body: unknown): void {
  const { method = 'GET', headers } = request;
  if (/^\/(log$|control\/|location\/tiles\/)/.test(url.pathname)) return;
  const isSecret = url.pathname.startsWith('/identity/');
  const path = url.pathname + url.search;
  const userId = readBearer(world, headers.authorization);
  const one = { method, path, headers, userId, body: isSecret ? {} : body, receivedAt: Date.now() };
  world.requests.push(one);
  records.set(request, one);
}

async function readBody(request: IncomingMessage): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
}

/** Reads the file in a form's field "file". */
async function parseUpload(bytes: Buffer<ArrayBuffer>, { 'content-type': type = '' }: IncomingHttpHeaders) {
  const form = await new Response(bytes, { headers: { 'Content-Type': type } }).formData().catch(() => {
    throw new HttpError(400, 'The form can’t be read');
  });
  const file = (form as unknown as Map<string, unknown>).get('file');
  if (!(file instanceof File)) return {};
  return { file: { name: file.name, type: file.type, bytes: Buffer.from(await file.arrayBuffer()) } };
}

/** Recognises JSON or a form by the text itself, because the content type of requests isn't reliable. */
function parseBody(text: string): unknown {
  if (!text) return {};
  if (!/^\s*[[{"]/.test(text)) return Object.fromEntries(new URLSearchParams(text));
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, 'The body is not JSON');
  }
}

/**
 * Some services refuse with status 200, as in `{ successfullyCancelled: false }`. A 401 isn't a refusal, only a request
 * to sign in.
 */
const isRefusal = (status: number, json: unknown) =>
  (status >= 400 && status < 500 && status !== 401) ||
  Object.entries(json ?? {}).some(([name, value]) => name.startsWith('success') && value === false);

function send(
  request: IncomingMessage,
  response: ServerResponse,
  { status = 200, headers, json, html, text, bytes }: Answer,
): void {
  const asked = records.get(request);
  if (asked && isRefusal(status, json)) asked.refusedAt = Date.now();
  // The app reads a body only when its type is exactly this, without a charset.
  const type = html ? 'text/html; charset=utf-8' : text ? 'text/plain; charset=utf-8' : 'application/json';
  const language = readLanguage(request.headers['accept-language']);
  const body = bytes ?? html ?? text ?? (json === undefined ? '' : JSON.stringify(translateAnswer(json, language)));
  response.writeHead(status, { ...(body && { 'Content-Type': type }), ...allowedOrigins(request), ...headers });
  response.end(body);
}

/** Development builds on phones use another origin, which is allowed everywhere but under /control/. */
const allowedOrigins = ({ headers, url }: IncomingMessage) =>
  url?.startsWith('/control/')
    ? {}
    : {
        'Access-Control-Allow-Origin': headers.origin ?? '*',
        'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
        'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
      };
