import { buildSettings } from '../platform/buildSettings';

export interface SentRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: unknown;
}

type Answer = (request: SentRequest) => Response | Promise<Response>;

/** A fake network: records the app's requests and answers them with `answer`. Log records are kept apart in `logs`. */
export function fakeNetwork(answer: Answer = () => jsonResponse({})) {
  const requests: SentRequest[] = [];
  // biome-ignore lint/suspicious/noExplicitAny: tests look into records of many forms
  const logs: any[] = [];
  const network = {
    requests,
    logs,
    answer,
    /** Waits until log records are sent, which takes a few ticks. */
    settle: async () => {
      for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
    },
  };
  globalThis.fetch = (async (url: string, init: RequestInit = {}) => {
    const body = typeof init.body === 'string' && init.body.startsWith('{') ? JSON.parse(init.body) : init.body;
    if (url === buildSettings.APP_LOGGER_URL) {
      logs.push(body);
      return new Response(null, { status: 204 });
    }
    const request = {
      url,
      method: init.method ?? 'GET',
      headers: (init.headers ?? {}) as Record<string, string>,
      body,
    };
    requests.push(request);
    if (init.signal?.aborted) throw Object.assign(new Error('Aborted'), { name: 'AbortError' });
    return network.answer(request);
  }) as typeof fetch;
  return network;
}

export const jsonResponse = (json: unknown, status = 200, headers: Record<string, string> = {}) =>
  new Response(JSON.stringify(json), { status, headers: { 'content-type': 'application/json', ...headers } });

export const networkFailure = () => Promise.reject(new TypeError('Network request failed'));
