import { createHash } from 'node:crypto';
import type { Page } from '@playwright/test';

const POLICY = 'B2C_1A_SIGNIN';
const IDENTITY = `/identity/${POLICY}/oauth2/v2.0`;
const redirect_uri = 'com.tavo://oauth2callback/';
const code_verifier = 'a journey that begins signed in';

/** Requests tokens like the identity provider's page and the app. */
async function getTokens({ request }: Page, name: string) {
  const code_challenge = createHash('sha256').update(code_verifier).digest('base64url');
  const question = new URLSearchParams({ redirect_uri, code_challenge, code_challenge_method: 'S256' });
  const form = { email: `${name}@example.com`, password: `${name}1234` };
  const answer = await request.post(`${IDENTITY}/authorize?${question}`, { form, maxRedirects: 0 });
  const code = new URL(answer.headers().location ?? '').searchParams.get('code') ?? '';
  const grant = { grant_type: 'authorization_code', code, code_verifier, redirect_uri };
  return (await request.post(`${IDENTITY}/token`, { form: grant })).json();
}

/** Stores a login, as a sign-in would. The page must have the app's origin, with the app closed. */
export async function storeLogin(page: Page, name: string): Promise<void> {
  const { access_token: accessToken, refresh_token: refreshToken, expires_in } = await getTokens(page, name);
  const { knr: userId, email, iat } = JSON.parse(Buffer.from(accessToken.split('.')[1], 'base64url').toString());
  const accessTokenExpirationDate = new Date((iat + expires_in) * 1000).toISOString();
  const login = { accessToken, accessTokenExpirationDate, refreshToken, issuer: POLICY };
  await page.evaluate((stored) => void Object.assign(sessionStorage, stored), {
    'user.auth': JSON.stringify({ userId, email }),
    'keychain.loginInfo': JSON.stringify(login),
    'host.userId': userId,
  });
}
