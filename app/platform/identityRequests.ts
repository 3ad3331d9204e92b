import {
  AuthRequest,
  type AuthSessionResult,
  exchangeCodeAsync,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session';
import { trackSystemWindow } from './systemWindows';
import type { OAuth2Config, SignInPage, Tokens } from './types';
import { unlessHanging } from './unlessHanging';
import { RETRIES_ON_A_TRAIN, withRetries } from './withRetries';

/** Milliseconds to wait for the provider. Android has no timeout of its own. */
const PATIENCE = 30_000;

const createRequest = (config: OAuth2Config, state?: string) =>
  new AuthRequest({
    clientId: config.clientId,
    redirectUri: config.redirectUrl,
    scopes: config.scopes,
    extraParams: config.additionalParameters,
    ...(state && { state }),
  });

/** Shows the provider's page and exchanges its code for tokens. Rejects with "User cancelled flow". */
export async function requestAuthorization(
  config: OAuth2Config,
  onPageOpened?: (page: SignInPage) => void,
): Promise<Tokens> {
  const request = createRequest(config);
  await request.makeAuthUrlAsync(config);
  const page = { config, state: request.state, codeVerifier: request.codeVerifier ?? '' };
  onPageOpened?.(page);
  return toTokensOf(page, await trackSystemWindow(request.promptAsync(config)));
}

/** Exchanges an answer that arrives after `requestAuthorization` has ended without one. */
export async function exchangeCodeForTokens(page: SignInPage, url: string): Promise<Tokens> {
  return toTokensOf(page, createRequest(page.config, page.state).parseReturnUrl(url));
}

/** Error codes that end a sign-in without a failure: the traveller went back, or answered an earlier page. */
const NO_FAILURES = ['access_denied', 'state_mismatch'];

async function toTokensOf({ config, codeVerifier }: SignInPage, result: AuthSessionResult): Promise<Tokens> {
  if (result.type === 'error' && !NO_FAILURES.includes(result.error?.code ?? '')) throw result.error;
  if (result.type !== 'success') throw new Error('User cancelled flow');
  const trade = () =>
    exchangeCodeAsync(
      {
        clientId: config.clientId,
        redirectUri: config.redirectUrl,
        code: result.params.code ?? '',
        extraParams: { code_verifier: codeVerifier },
      },
      config,
    );
  let loss: unknown;
  /** Anything but a refusal by the provider counts as a lost network, since error texts differ by platform. */
  const isLost = (error: unknown) => {
    const isRefused = error instanceof TokenError;
    if (!isRefused) loss = error;
    return !isRefused;
  };
  const answer = withRetries(trade, isLost, RETRIES_ON_A_TRAIN).catch((error) => {
    throw loss ?? error; // a code works only once: a refusal after a network error means that the first answer was lost
  });
  return toTokens(await unlessHanging(answer, 'The identity provider does not answer', PATIENCE));
}

export async function requestRefresh(config: OAuth2Config, refreshToken: string): Promise<Tokens> {
  const { clientId, scopes, additionalParameters: extraParams } = config;
  return toTokens(await refreshAsync({ clientId, refreshToken, scopes, extraParams }, config));
}

/** The library accepts any JSON as an answer, even from a server that is down. */
function toTokens({ accessToken, expiresIn, issuedAt, refreshToken, idToken }: TokenResponse): Tokens {
  if (!accessToken) throw new Error('The identity provider gave no access token');
  return {
    accessToken,
    ...(expiresIn && { accessTokenExpirationDate: new Date((issuedAt + Number(expiresIn)) * 1000).toISOString() }),
    ...(refreshToken && { refreshToken }),
    ...(idToken && { idToken }),
  };
}
