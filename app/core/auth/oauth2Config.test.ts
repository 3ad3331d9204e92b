import { exchangeCodeForTokens, requestRefresh } from '../../platform/identityRequests';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { oauth2Config } from './oauth2Config';

const TOKENS = { access_token: 'a2', refresh_token: 'r2', id_token: 'i2', expires_in: 3600, issued_at: 1_800_000_000 };

test('a refresh sends the provider’s parameters and returns the new tokens', async () => {
  const network = fakeNetwork(() => jsonResponse(TOKENS));
  expect(await requestRefresh(oauth2Config(), 'r1')).toEqual({
    accessToken: 'a2',
    refreshToken: 'r2',
    idToken: 'i2',
    accessTokenExpirationDate: '2027-01-15T09:00:00.000Z',
  });
  const [request] = network.requests;
  expect(request?.url).toMatch(/\/B2C_1A_SIGNIN\/oauth2\/v2.0\/token$/);
  expect(Object.fromEntries(new URLSearchParams(String(request?.body)))).toEqual({
    grant_type: 'refresh_token',
    refresh_token: 'r1',
    client_id: 'tavo-app',
    scope: 'openid profile email offline_access tavo-api',
    ui_locales: 'nb',
    site: 'no',
  });
});

test.each([
  ['is down', 503, { message: 'Try again later' }, { message: 'The identity provider gave no access token' }],
  ['refuses the token', 400, { error: 'invalid_grant', error_description: 'AADB2C90080' }, { code: 'invalid_grant' }],
])('a refresh fails if the provider %s', async (_name, status, json, failure) => {
  fakeNetwork(() => jsonResponse(json, status));
  await expect(requestRefresh(oauth2Config(), 'r1')).rejects.toMatchObject(failure);
});

test('reports a network failure if a code is refused after its first answer was lost', async () => {
  const answers = [networkFailure, () => jsonResponse({ error: 'invalid_grant' }, 400)];
  const network = fakeNetwork(() => (answers.shift() ?? networkFailure)());
  const page = { config: oauth2Config(), state: 's', codeVerifier: 'v' };
  const tokens = exchangeCodeForTokens(page, `${page.config.redirectUrl}?code=c&state=s`);
  await expect(tokens).rejects.toThrow('Network request failed');
  expect(network.requests).toHaveLength(2);
});

test('an answer to an earlier sign-in page isn’t a failure', async () => {
  const network = fakeNetwork(() => jsonResponse(TOKENS));
  const page = { config: oauth2Config(), state: 's', codeVerifier: 'v' };
  const tokens = exchangeCodeForTokens(page, `${page.config.redirectUrl}?code=c&state=earlier`);
  await expect(tokens).rejects.toThrow('User cancelled flow');
  expect(network.requests).toEqual([]);
});
