import type { IncomingMessage } from 'node:http';
import type { World } from './world.ts';

export interface Call {
  world: World;
  request: IncomingMessage;
  url: URL;
  /** The parts of the path that match the pattern's names. */
  params: Record<string, string>;
  /** The parsed JSON or form body, with files as they came; an empty record when there is none. */
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint knows its own body
  body: any;
  /** The signed-in user's id, by the bearer token. */
  userId: string | undefined;
}

export interface Answer {
  status?: number;
  headers?: Record<string, string | string[]>;
  /** Sent as JSON. */
  json?: unknown;
  /** Sent as an HTML page. */
  html?: string;
  /** Sent as plain text. */
  text?: string;
  /** Sent as a file. `headers` must contain its type. */
  bytes?: Buffer;
}

export type Handler = (call: Call) => Answer | Promise<Answer>;

/** Handlers by "METHOD /path/:name". A "*" at the end matches any rest. */
export type Routes = Record<string, Handler>;

/** Ends the call with an error status. */
export class HttpError extends Error {
  readonly answer: Answer;

  /** The app recognises the kind of error by `code`. */
  constructor(status: number, message: string, code?: string) {
    super(message);
    this.answer = { status, json: { code, message } };
  }
}

export function findHandler(routes: Routes, method: string, path: string) {
  for (const [pattern, handler] of Object.entries(routes)) {
    const [wantedMethod, wantedPath = ''] = pattern.split(' ');
    const params = wantedMethod === method ? matchPath(wantedPath, path) : undefined;
    if (params) return { handler, params };
  }
  return undefined;
}

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  const hasAnyRest = wanted.at(-1) === '*';
  if (hasAnyRest) wanted.pop();
  if (hasAnyRest ? wanted.length > given.length : wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = decodePath(given[index] ?? '');
    if (part.startsWith(':')) params[part.slice(1)] = value;
    else if (part !== value) return undefined;
  }
  return params;
}

/** Decodes percent signs; returns the path unchanged if they are invalid. */
export function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** The signed-in user's id; throws if there is none. */
export function requireUserId({ userId }: Pick<Call, 'userId'>): string {
  if (!userId) throw new HttpError(401, 'Sign in first');
  return userId;
}

/** The user id in the path. Throws if it isn't the signed-in user's. */
export function ownUserId(call: Call): string {
  const userId = requireUserId(call);
  if (call.params.userId !== userId) throw new HttpError(403, 'These are another user’s data');
  return userId;
}
