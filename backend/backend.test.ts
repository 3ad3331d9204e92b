/** @jest-environment node */
import { createHash } from 'node:crypto';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Backend, startBackend } from './startBackend.ts';

const verifier = 'v'.repeat(43);
const challenge = createHash('sha256').update(verifier).digest('base64url');
const redirectUri = 'com.tavo://oauth2callback/';

let backend: Backend;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.stop());

const authorizeUrl = (policy: string, redirect = redirectUri) => {
  const query = { redirect_uri: redirect, code_challenge: challenge, code_challenge_method: 'S256', state: 'S&1' };
  return `${backend.address}/identity/${policy}/oauth2/v2.0/authorize?${new URLSearchParams(query)}`;
};
const submit = (policy: string, values: Record<string, string>, cookie = '') =>
  fetch(authorizeUrl(policy), {
    method: 'POST',
    body: new URLSearchParams(values),
    redirect: 'manual',
    headers: { cookie },
  });
const askForTokens = async (values: Record<string, string>) => {
  const address = `${backend.address}/identity/B2C_1A_SIGNIN/oauth2/v2.0/token`;
  return (await fetch(address, { method: 'POST', body: new URLSearchParams(values) })).json();
};
const exchange = (code: string, code_verifier = verifier, redirect_uri = redirectUri) =>
  askForTokens({ grant_type: 'authorization_code', code, code_verifier, redirect_uri });
const kari = { email: 'Kari@example.com ', password: 'kari1234' };
const codeOf = (answer: Response) => new URL(answer.headers.get('location') ?? '').searchParams.get('code') ?? '';

test('a sign-in gives a code for the app alone, once', async () => {
  const answer = await submit('B2C_1A_SIGNIN', kari);
  const location = new URL(answer.headers.get('location') ?? '');
  expect([location.protocol, location.searchParams.get('state')]).toEqual(['com.tavo:', 'S&1']);
  const tokens = await exchange(codeOf(answer));
  expect(tokens).toMatchObject({
    access_token: expect.any(String),
    refresh_token: expect.any(String),
    expires_in: 3600,
  });
  expect(await exchange(codeOf(answer))).toMatchObject({ error: 'invalid_grant' });
  expect(await askForTokens({ grant_type: 'refresh_token', refresh_token: tokens.refresh_token })).toHaveProperty(
    'access_token',
  );
});

test.each([
  ['another verifier', 'w'.repeat(43), redirectUri],
  ['another redirect address', verifier, 'com.evil://x'],
])('a code is worth nothing with %s', async (_name, code_verifier, redirect_uri) => {
  const code = codeOf(await submit('B2C_1A_SIGNIN', kari));
  expect(await exchange(code, code_verifier, redirect_uri)).toMatchObject({ error: 'invalid_grant' });
});

test('no code goes to a foreign address, and a wrong password shows the form again without it', async () => {
  expect((await fetch(authorizeUrl('B2C_1A_SIGNIN', 'https://evil.example/'))).status).toBe(400);
  const page = await (await submit('B2C_1A_SIGNIN', { email: '"><script>', password: 'wrong-one' })).text();
  expect(page).toContain('&#34;&#62;&#60;script&#62;');
  expect(page).not.toContain('wrong-one');
});

test('a profile is its owner’s alone', async () => {
  const { access_token } = await exchange(codeOf(await submit('B2C_1A_SIGNIN', kari)));
  const read = (userId: string, token: string) =>
    fetch(`${backend.address}/user/users/${userId}`, { headers: { authorization: `Bearer ${token}` } });
  const mine = await read('100001', access_token);
  expect([mine.status, mine.headers.get('content-type')]).toEqual([200, 'application/json']);
  expect((await read('100002', access_token)).status).toBe(403);
  expect((await read('100001', `${access_token}x`)).status).toBe(401);
});

test('disturbances are served as ordered, then the usual answer', async () => {
  backend.fail({ path: '/user/installations', status: 503, json: { message: 'M' }, times: 1 });
  backend.fail({ path: '/user/installations', cut: true, times: 1 });
  const ask = () => fetch(`${backend.address}/user/installations/activity`, { method: 'POST' });
  await expect(ask()).rejects.toThrow();
  expect((await ask()).status).toBe(503);
  expect((await ask()).status).toBe(200);
});

test('serves the built app, and nothing beside its folder', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(folder, 'index.html'), 'PAGE');
  const withApp = await startBackend({ app: folder });
  for (const path of ['/', '/taxi', '/..%2f..%2fetc/passwd', '/%2e%2e/%2e%2e/etc/passwd']) {
    expect(await (await fetch(withApp.address + path)).text()).toBe('PAGE');
  }
  expect((await fetch(`${withApp.address}/booking/api/offer`)).status).toBe(404);
  await withApp.stop();
});
