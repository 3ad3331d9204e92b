/** @jest-environment node */
import { createHash } from 'node:crypto';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, get } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Backend, startBackend } from './startBackend.ts';

/**
 * PKCE demands a verifier of at least 43 characters, so this is the shortest that a strict check
 * lets through.
 */
const verifier = 'v'.repeat(43);
/**
 * With S256 the challenge is the SHA-256 hash of the verifier in base64url without padding, which
 * is the form Node's digest gives here.
 */
const challenge = createHash('sha256').update(verifier).digest('base64url');
const redirectUri = 'com.tavo://oauth2callback/';

let backend: Backend;
// Each test gets its own backend, so ordered failures, logged requests and issued codes can't leak
// from one test into the next.
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.stop());

const authorizeUrl = (policy: string, redirect = redirectUri) => {
  // The ampersand in the state is deliberate: URLSearchParams sends it as S%261, and the first
  // test expects S&1 back. A redirect built without encoding would be read as state=S.
  const query = { redirect_uri: redirect, code_challenge: challenge, code_challenge_method: 'S256', state: 'S&1' };
  return `${backend.address}/identity/${policy}/oauth2/v2.0/authorize?${new URLSearchParams(query)}`;
};
/**
 * The redirect must stay unfollowed, because fetch can't load a com.tavo: address and the tests
 * need the code in its location header.
 */
const submit = (policy: string, values: Record<string, string>, cookie = '') =>
  fetch(authorizeUrl(policy), {
    method: 'POST',
    body: new URLSearchParams(values),
    redirect: 'manual',
    headers: { cookie },
  });
/**
 * The status isn't checked, so a refusal is parsed as JSON just like a success and tests can
 * compare its error field.
 */
const askForTokens = async (values: Record<string, string>, policy = 'B2C_1A_SIGNIN') => {
  const address = `${backend.address}/identity/${policy}/oauth2/v2.0/token`;
  return (await fetch(address, { method: 'POST', body: new URLSearchParams(values) })).json();
};
/**
 * The defaults match what authorizeUrl sent. A test overrides one of them to get a mismatch while
 * the rest stays right.
 */
const exchange = (code: string, code_verifier = verifier, redirect_uri = redirectUri) =>
  askForTokens({ grant_type: 'authorization_code', code, code_verifier, redirect_uri });
/**
 * The capital letter and the trailing space are part of the test: sign-in has to succeed although
 * the address is typed this way.
 */
const kari = { email: 'Kari@example.com ', password: 'kari1234' };
const codeOf = (answer: Response) => new URL(answer.headers.get('location') ?? '').searchParams.get('code') ?? '';

test('exchanges a sign-in code for tokens only once', async () => {
  const answer = await submit('B2C_1A_SIGNIN', kari);
  const location = new URL(answer.headers.get('location') ?? '');
  expect([location.protocol, location.searchParams.get('state')]).toEqual(['com.tavo:', 'S&1']);
  const tokens = await exchange(codeOf(answer));
  expect(tokens).toMatchObject({
    access_token: expect.any(String),
    refresh_token: expect.any(String),
    expires_in: 3600,
  });
  // The same answer yields the same code again, so this second exchange differs from the first
  // only in that the code has been used.
  expect(await exchange(codeOf(answer))).toMatchObject({ error: 'invalid_grant' });
});

test('replaces a refresh token, but accepts the old one for a while', async () => {
  const refresh = (refresh_token: string, policy?: string) =>
    askForTokens({ grant_type: 'refresh_token', refresh_token }, policy);
  const { refresh_token: first } = await exchange(codeOf(await submit('B2C_1A_SIGNIN', kari)));
  // A token belongs to the policy that issued it. The refusal must not use the token up either,
  // since the next call still succeeds with it.
  expect(await refresh(first, 'B2C_1A_SIGNUP')).toMatchObject({ error: 'invalid_grant' });
  const { refresh_token: second } = await refresh(first);
  expect(await refresh(first)).toHaveProperty('access_token');

  // The backend runs in this process, so replacing Date.now moves its clock too. 25 hours ahead,
  // the replaced token has run out while its successor still works.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  expect(await refresh(first)).toMatchObject({ error: 'invalid_grant' });
  expect(await refresh(second)).toHaveProperty('access_token');
  now.mockRestore();
});

// Each row changes one value only. The other verifier also has 43 characters, so it's the
// comparison with the challenge that must fail, not a length check.
test.each([
  ['another verifier', 'w'.repeat(43), redirectUri],
  ['another redirect address', verifier, 'com.evil://x'],
])('refuses a sign-in code with %s', async (_name, code_verifier, redirect_uri) => {
  const code = codeOf(await submit('B2C_1A_SIGNIN', kari));
  expect(await exchange(code, code_verifier, redirect_uri)).toMatchObject({ error: 'invalid_grant' });
});

test('refuses foreign redirect addresses, and shows a failed form escaped and without password', async () => {
  expect((await fetch(authorizeUrl('B2C_1A_SIGNIN', 'https://evil.example/'))).status).toBe(400);
  // The markup arrives by two routes, the query and the email field, and the wrong password makes
  // the form appear again with them.
  const address = `${authorizeUrl('B2C_1A_SIGNIN')}&ui_locales=${encodeURIComponent('"><script>')}`;
  const body = new URLSearchParams({ email: '"><script>', password: 'wrong-one' });
  const page = await (await fetch(address, { method: 'POST', body })).text();
  // These are the decimal character codes of the quote and the angle brackets: 34, 62 and 60.
  expect(page).toContain('&#34;&#62;&#60;script&#62;');
  expect(page).not.toMatch(/<script|wrong-one/);
  // The log of requests can be read by others through the backend, so the password mustn't end up
  // there either.
  expect(JSON.stringify(backend.world.requests)).not.toContain('wrong-one');
});

test('shows a profile only to its owner, with a valid token', async () => {
  const { access_token } = await exchange(codeOf(await submit('B2C_1A_SIGNIN', kari)));
  const read = (userId: string, token: string) =>
    fetch(`${backend.address}/user/users/${userId}`, { headers: { authorization: `Bearer ${token}` } });
  const mine = await read('100001', access_token);
  expect([mine.status, mine.headers.get('content-type')]).toEqual([200, 'application/json']);
  // A valid token for another user's profile gives 403, whereas an altered or expired token gives
  // 401.
  expect((await read('100002', access_token)).status).toBe(403);
  expect((await read('100001', `${access_token}x`)).status).toBe(401);
  // 3,601 seconds is one second past the expires_in of 3600, counted from a moment after the token
  // was issued.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_601_000);
  expect((await read('100001', access_token)).status).toBe(401);
  now.mockRestore();
});

test('fails as often as ordered, then answers as usual', async () => {
  // The path counts as a prefix, as the request goes to /user/installations/activity. The failure
  // ordered last comes first: the connection is cut, then 503 follows, and with both used up the
  // answer is 200.
  backend.fail({ path: '/user/installations', status: 503, json: { message: 'M' }, times: 1 });
  backend.fail({ path: '/user/installations', cut: true, times: 1 });
  const ask = () => fetch(`${backend.address}/user/installations/activity`, { method: 'POST' });
  await expect(ask()).rejects.toThrow();
  expect((await ask()).status).toBe(503);
  expect((await ask()).status).toBe(200);
});

test('survives malformed requests', async () => {
  const { hostname, port } = new URL(backend.address);
  // A raw socket sends the request line exactly as written, where fetch would tidy or reject it.
  // Content-Length is always 4, so a shorter body means the client hangs up halfway.
  const send = (head: string, body = '') =>
    new Promise<string>((resolve) => {
      const socket = connect(Number(port), hostname, () => {
        socket.write(`${head} HTTP/1.1\r\nHost: ${hostname}\r\nContent-Length: 4\r\n\r\n${body}`);
        if (body.length < 4) socket.end();
      });
      socket.on('data', (data) => {
        // In "HTTP/1.1 400 Bad Request" the status starts after nine characters, so this slice
        // gives "400".
        resolve(data.toString().slice(9, 12));
        socket.destroy();
      });
      socket.on('close', () => resolve('none'));
    });
  expect(await send('POST /user/installations/activity', '{bad')).toBe('400');
  // %zz can't be percent-decoded, yet without a token the answer has to be 401 rather than a
  // crash.
  expect(await send('GET /user/users/%zz', '{}  ')).toBe('401');
  expect(await send('GET //', '{}  ')).toBe('400');
  // The body stops after one of four bytes. The result doesn't matter; the next request shows that
  // the backend still answers.
  await send('POST /log', '{');
  expect((await fetch(`${backend.address}/log`, { method: 'POST' })).status).toBe(204);
});

test('resets on request, with the features of the scenario', async () => {
  const address = `${backend.address}/user/feature-toggles/lookup`;
  const ask = async () =>
    (await fetch(address, { method: 'POST', body: '{"toggles":[{"key":"A","defaultValue":false}]}' })).json();
  // Without times this failure lasts, so the toggles below can only be answered if the reset
  // clears it.
  backend.fail({ path: '/user', status: 500 });
  await fetch(`${backend.address}/control/reset`, { method: 'POST', body: '{"scenario":"allFeatures"}' });
  expect(await ask()).toEqual({ toggles: { A: true } });
  // A value set by hand wins over the scenario, which had turned the toggle on despite its default
  // of false.
  backend.world.toggles.A = false;
  expect(await ask()).toEqual({ toggles: { A: false } });
  backend.reset();
  expect(backend.world.requests).toEqual([]);
});

// %63 is an encoded c, so the check must hold for the decoded path. "constructor" exists on every
// plain object, so a careless lookup by policy name would find it.
test.each<[string, string, Record<string, string>, number]>([
  ['a developer on this machine', '/control/requests', {}, 200],
  ['the app’s own page', '/control/requests', { origin: 'own' }, 200],
  ['a page from elsewhere', '/control/requests', { origin: 'https://elsewhere.example' }, 403],
  ['a page that gave this machine a name of its own', '/%63ontrol/logs', { host: 'elsewhere.example' }, 403],
  ['a sign-in that doesn’t exist', '/identity/constructor/oauth2/v2.0/authorize', {}, 404],
])('accepts or refuses the request when %s asks for %s', async (_name, path, { origin, ...headers }, expected) => {
  // The backend's address isn't known yet when the table is built, so "own" is replaced here.
  // Without an origin no such header is sent.
  const sent = { ...headers, ...(origin && { origin: origin === 'own' ? backend.address : origin }) };
  const status = await new Promise((resolve) => {
    get(backend.address + path, { headers: sent }, (response) => resolve(response.resume().statusCode));
  });
  expect(status).toBe(expected);
});

test('serves the built app, and no file outside its folder', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(folder, 'index.html'), 'PAGE');
  writeFileSync(join(folder, 'Å 1.wasm'), 'FILE');
  const withApp = await startBackend({ app: folder });
  // Unknown paths get the index page. fetch leaves %2f encoded, so that path reaches the server as
  // it stands, but it resolves %2e%2e itself and asks for /etc/passwd.
  for (const path of ['/', '/taxi', '/..%2f..%2fetc/passwd', '/%2e%2e/%2e%2e/etc/passwd']) {
    expect(await (await fetch(withApp.address + path)).text()).toBe('PAGE');
  }
  const file = await fetch(`${withApp.address}/Å 1.wasm`);
  expect([file.headers.get('content-type'), await file.text()]).toEqual(['application/wasm', 'FILE']);
  // These must not fall back to the index page, or a caller expecting data or a script would get
  // HTML with status 200.
  for (const path of ['/booking/api/offer', '/taxi/price-request/1', '/_expo/static/old.js']) {
    expect((await fetch(withApp.address + path)).status).toBe(404);
  }
  await withApp.stop();
});

test('passes other requests to the bundler, also live-reload sockets', async () => {
  const bundler = createServer((request, response) => request.pipe(response));
  bundler.on('upgrade', (request, socket) => {
    socket.write(`HTTP/1.1 101 Switching Protocols\r\nUpgrade: ${request.url}\r\nConnection: Upgrade\r\n\r\n`);
    socket.pipe(socket);
  });
  await new Promise<void>((resolve) => bundler.listen(0, resolve));
  const address = `http://localhost:${(bundler.address() as AddressInfo).port}`;
  const withBundler = await startBackend({ app: address });
  expect(await (await fetch(`${withBundler.address}/symbolicate`, { method: 'POST', body: 'A' })).text()).toBe('A');
  // The bundler would answer 200 to anything, so this 404 shows that the backend keeps such paths
  // to itself.
  expect((await fetch(`${withBundler.address}/booking/api/offer`)).status).toBe(404);

  const headers = { Connection: 'Upgrade', Upgrade: 'websocket' };
  const echo = await new Promise((resolve) => {
    get(`${withBundler.address}/hot`, { headers }).on('upgrade', (response, socket) => {
      socket.write('B');
      socket.once('data', (data) => resolve(`${response.headers.upgrade}${data}`));
    });
  });
  expect(echo).toBe('/hotB');
  // The client never closes its socket, so stopping the backend has to end it before the bundler
  // can finish closing.
  await withBundler.stop();
  await new Promise((resolve) => bundler.close(resolve)); // waits until the socket has ended on this side as well
});
