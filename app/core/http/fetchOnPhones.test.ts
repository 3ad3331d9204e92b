import { baseFetch } from './baseFetch';
import { isNetworkError } from './TavoError';

/** The native side of the phone's HTTP client: decides how each request ends. */
const start = jest.fn<Promise<void>, unknown[]>();

/** As on a phone, a request that is cancelled fails. */
class NativeRequest {
  cancel = () => {};
  start(...request: unknown[]) {
    const cancelled = new Promise<void>((_, reject) => {
      this.cancel = () => reject(new Error('java.io.IOException: Canceled'));
    });
    return Promise.race([start(...request), cancelled]);
  }
}

beforeAll(() => {
  const { modules } = (globalThis as unknown as { expo: { modules: { ExpoFetchModule: object } } }).expo;
  Object.assign(modules.ExpoFetchModule, { NativeRequest });
  jest.isolateModules(() => {
    globalThis.fetch = require('expo/fetch').fetch;
  });
});
beforeEach(() => {
  jest.useFakeTimers();
  start.mockReset();
});
afterEach(() => jest.useRealTimers());

const fail = (words: string) => async () => {
  throw new Error(words);
};
const isOwn = ([url]: unknown[]) => url === 'http://localhost/trips';

test('recognises a phone without a network and repeats the request', async () => {
  start.mockImplementation(fail('java.net.UnknownHostException: Unable to resolve host'));
  const failure = baseFetch('http://localhost/trips', {}, 2).catch((error) => error);
  await jest.advanceTimersByTimeAsync(2000);
  expect(isNetworkError(await failure)).toBe(true);
  expect(start.mock.calls.filter(isOwn)).toHaveLength(3);
});

test('reports a network failure if no answer ever comes', async () => {
  start.mockReturnValue(new Promise(() => {}));
  const failure = baseFetch('http://localhost/trips').catch((error) => error);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isNetworkError(await failure)).toBe(true);
});

test('neither repeats an aborted request nor reports a network failure', async () => {
  const request = new AbortController();
  start.mockReturnValue(new Promise(() => {}));
  const failure = baseFetch('http://localhost/trips', { signal: request.signal }, 2).catch((error) => error);
  await jest.advanceTimersByTimeAsync(10);
  request.abort();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await failure).toMatchObject({ response: null, error: { name: 'AbortError' } });
  expect(start.mock.calls.filter(isOwn)).toHaveLength(1);
});
