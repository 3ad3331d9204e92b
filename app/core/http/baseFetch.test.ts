import moment from 'moment-timezone';
import { host } from '../../platform/host';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { baseFetch } from './baseFetch';
import { getTavoErrorMessageOrDefaultText, isNetworkError } from './TavoError';

const URL = 'http://localhost/user';

async function rejectionOf(call: Promise<unknown>) {
  return call.then(
    () => Promise.reject(new Error('It should have failed')),
    (error) => error,
  );
}

afterEach(() => jest.useRealTimers());

test.each([
  ['a JSON body', () => jsonResponse({ a: 1 }), { a: 1 }],
  [
    'a content type with a charset',
    () => jsonResponse({ a: 1 }, 200, { 'content-type': 'application/json; charset=utf-8' }),
    {},
  ],
  ['a content length of 0', () => jsonResponse({ a: 1 }, 200, { 'content-length': '0' }), {}],
  ['204', () => new Response(null, { status: 204 }), undefined],
  ['304', () => new Response(null, { status: 304 }), undefined],
])('returns the right body for an answer with %s', async (_name, answer, expected) => {
  fakeNetwork(answer);
  expect(await baseFetch(URL)).toEqual(expected);
});

test('an error status rejects with the body and is not logged', async () => {
  const network = fakeNetwork(() => jsonResponse({ message: '', errorMessage: 'Sold out' }, 400));
  const error = await rejectionOf(baseFetch(URL));
  await network.settle();
  expect(error).toMatchObject({ json: { errorMessage: 'Sold out' }, response: { status: 400 }, error: null });
  expect(getTavoErrorMessageOrDefaultText('Try again', error)).toBe('Sold out');
  expect(getTavoErrorMessageOrDefaultText('Try again', { json: {} })).toBe('Try again');
  expect(getTavoErrorMessageOrDefaultText('Try again', { json: { message: { no: 'Utsolgt' } } })).toBe('Try again');
  expect(network.logs).toEqual([]);
});

test('repeats a request twice after network failures, then rejects and logs once', async () => {
  jest.useFakeTimers();
  const network = fakeNetwork(networkFailure);
  const times: number[] = [];
  network.answer = () => {
    times.push(Date.now());
    return networkFailure();
  };
  const call = rejectionOf(baseFetch(URL, {}, 2));
  await jest.advanceTimersByTimeAsync(2000);
  const error = await call;
  expect(times.map((time) => time - (times[0] ?? 0))).toEqual([0, 500, 1500]);
  expect(new Set(network.requests.map(({ headers }) => headers['X-Correlation-Id'])).size).toBe(1);
  expect(error).toEqual({ json: {}, response: null, error: expect.any(TypeError) });
  expect(isNetworkError(error)).toBe(true);
  expect(network.logs).toMatchObject([{ level: 'INFO', source: 'App generelt', message: 'Fetch error' }]);
});

test('stops repeating a request at an error status and logs nothing', async () => {
  jest.useFakeTimers();
  const network = fakeNetwork();
  network.answer = () => (network.requests.length === 1 ? networkFailure() : jsonResponse({}, 500));
  const call = rejectionOf(baseFetch(URL, {}, 2));
  await jest.advanceTimersByTimeAsync(2000);
  expect(await call).toMatchObject({ response: { status: 500 }, error: null });
  expect(network.requests).toHaveLength(2);
  expect(network.logs).toEqual([]);
});

test('doesn’t log an aborted request', async () => {
  const network = fakeNetwork();
  const aborted = new AbortController();
  aborted.abort();
  const error = await rejectionOf(baseFetch(URL, { signal: aborted.signal }, 2));
  await network.settle();
  expect(error).toMatchObject({ response: null, error: { name: 'AbortError' } });
  expect(network.logs).toEqual([]);
});

test('logs a broken body without the codes in its address', async () => {
  jest.spyOn(host.BrenkNativeBridge, 'getSharedHeaders').mockResolvedValue({ appVersion: '1', 'X-user-id': '42' });
  const network = fakeNetwork(() => new Response('{', { headers: { 'content-type': 'application/json' } }));
  await rejectionOf(baseFetch('http://localhost/users/42/pickupcode/ABC-123?x=1'));
  await rejectionOf(baseFetch('http://localhost/api/gift-card/SECRET'));
  await network.settle();
  expect(network.logs[0].data).toMatchObject({
    url: 'http://localhost/users/{userId}/pickupcode/***?x=1',
    urlRaw: 'http://localhost/users/42/pickupcode/***?x=1',
    status: 200,
    xUserIdHeader: '42',
    hasLoginToken: false,
    error: { name: 'SyntaxError' },
  });
  expect(network.logs[1].data.urlRaw).toBe('http://localhost/api/gift-card/***');
});

const never = new Promise<never>(() => {});

/** An answer whose body continues as `goOn` decides after its first letters. */
function beginBody(goOn: (body: ReadableStreamDefaultController) => void): Response {
  const start = (controller: ReadableStreamDefaultController) => {
    controller.enqueue(new TextEncoder().encode('{"a":'));
    goOn(controller);
  };
  return new Response(new ReadableStream({ start }), { headers: { 'content-type': 'application/json' } });
}

test.each([
  ['stops', () => {}, 60_000],
  ['breaks off', (body: ReadableStreamDefaultController) => body.error(new TypeError('terminated')), 0],
])('treats a body that %s halfway as a lost connection', async (_name, end, duration) => {
  jest.useFakeTimers();
  const network = fakeNetwork(() => beginBody(end));
  const call = rejectionOf(baseFetch(URL));
  await jest.advanceTimersByTimeAsync(duration);
  const error = await call;
  expect(isNetworkError(error)).toBe(true);
  expect(error.response).toBeNull();
  expect(network.requests).toHaveLength(1);
});

test.each<[string, () => unknown, number]>([
  [
    'the host gives no headers',
    () => jest.spyOn(host.BrenkNativeBridge, 'getSharedHeaders').mockReturnValueOnce(never),
    0,
  ],
  ['nobody answers', () => fakeNetwork(() => never), 1],
  ['the body stops', () => fakeNetwork(() => beginBody(() => {})), 1],
  ['one try after the other fails', () => fakeNetwork(networkFailure), 4],
])('aborts a request after its patience and reports a lost connection if %s', async (_name, hang, tries) => {
  jest.useFakeTimers();
  fakeNetwork();
  hang();
  const signals: (AbortSignal | null | undefined)[] = [];
  const send = globalThis.fetch;
  globalThis.fetch = (url, init) => {
    if (url === URL && !init?.signal?.aborted) signals.push(init?.signal);
    return send(url, init);
  };
  const call = rejectionOf(baseFetch(URL, { patience: 4000 }, 9));
  const isOver = jest.fn();
  call.then(isOver);
  await jest.advanceTimersByTimeAsync(3999);
  expect(isOver).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(isNetworkError(await call)).toBe(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(signals).toHaveLength(tries);
  expect(signals.every((signal) => signal?.aborted)).toBe(true);
});

test('the caller’s headers win over the host’s, and those over the app’s, in upper or lower case', async () => {
  jest
    .spyOn(host.BrenkNativeBridge, 'getSharedHeaders')
    .mockResolvedValue({ appVersion: '9.1', 'x-a': 'host', 'x-b': 'host', empty: '' });
  const network = fakeNetwork();
  await baseFetch(URL, { headers: { 'X-B': 'caller', 'content-type': 'text/plain' } });
  const headers = network.requests[0]?.headers;
  expect(headers).toMatchObject({
    'x-a': 'host',
    'X-B': 'caller',
    'content-type': 'text/plain',
    jsBundleVersion: '635',
  });
  expect(headers?.['User-Agent']).toMatch(/^TavoApp\/9\.1\/ios\//);
  expect(Object.keys(headers ?? {})).not.toEqual(
    expect.arrayContaining(['Content-Type', 'empty', 'Authorization', 'Cookie']),
  );
});

test.each([
  ['tells how wrong the phone’s clock is', 0, 3],
  ['that the app takes in hours later, as it slept, tells nothing', 2, 0],
])('correcting the clock: an answer %s', async (_name, hoursAsleep, hoursBehind) => {
  const hours = (count: number) => count * 3_600_000;
  jest.useFakeTimers();
  fakeNetwork(() => {
    const date = new Date(Date.now() + hours(hoursBehind)).toUTCString();
    jest.setSystemTime(Date.now() + hours(hoursAsleep));
    return jsonResponse({}, 200, { date });
  });
  await baseFetch(URL, { method: 'POST' });
  expect(moment().diff(Date.now(), 'hours', true)).toBeCloseTo(hoursBehind, 2);
  fakeNetwork(() => jsonResponse({}, 200, { date: new Date().toUTCString() }));
  await baseFetch(URL, { method: 'POST' });
});
