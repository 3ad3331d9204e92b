import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Answer, Call, Routes } from '../router.ts';
import type { Grant, World } from '../world.ts';
import { findAccountById } from './accounts.ts';

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (world: World, text: string) => createHmac('sha256', world.tokenKey).update(text).digest();
const secondsNow = (world: World) => Math.floor(world.now().getTime() / 1000);

const REFRESH_TOKEN_LIFETIME = 14 * 86_400_000;
/** A used refresh token stays valid for a day, because the app may refresh twice at once or miss an answer. */
const TIME_AFTER_USE = 86_400_000;

export const randomToken = () => randomBytes(24).toString('base64url');

function createJwt(world: World, claims: Record<string, unknown>): string {
  const iat = secondsNow(world);
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, iat, exp: iat + world.tokenLifetime })}`;
  return `${text}.${sign(world, text).toString('base64url')}`;
}

/** The user of a valid bearer token that was signed by this backend. */
export function readBearer(world: World, header: string | undefined): string | undefined {
  const [head = '', payload = '', signature = ''] = header?.replace(/^Bearer /, '').split('.') ?? [];
  const wanted = sign(world, `${head}.${payload}`);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== wanted.length || !timingSafeEqual(given, wanted)) return undefined;
  const { knr, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return exp > secondsNow(world) ? knr : undefined;
}

const refuse = (error: string): Answer => ({ status: 400, json: { error, error_description: error } });

function answerTokens(world: World, { policy, userId, claims }: Grant): Answer {
  const account = findAccountById(world, userId);
  if (!account) return refuse('invalid_grant');
  const refreshToken = randomToken();
  const expires = world.now().getTime() + REFRESH_TOKEN_LIFETIME;
  world.refreshTokens.set(refreshToken, { policy, userId, claims, expires });
  const allClaims = { sub: userId, knr: userId, email: account.email, ...claims };
  return {
    json: {
      access_token: createJwt(world, allClaims),
      id_token: createJwt(world, allClaims),
      refresh_token: refreshToken,
      token_type: 'Bearer',
      expires_in: world.tokenLifetime,
    },
  };
}

function exchangeCode({ world, params, body }: Call): Answer {
  const code = world.codes.get(body.code);
  world.codes.delete(body.code); // a code can only be used once, even if this fails
  const challenge = createHash('sha256').update(String(body.code_verifier)).digest('base64url');
  const isValid =
    code &&
    code.policy === params.policy &&
    code.expires > world.now().getTime() &&
    code.challenge === challenge &&
    code.redirectUri === body.redirect_uri;
  return isValid ? answerTokens(world, code) : refuse('invalid_grant');
}

function exchangeRefreshToken({ world, params, body }: Call): Answer {
  const grant = world.refreshTokens.get(body.refresh_token);
  const now = world.now().getTime();
  if (!grant || grant.policy !== params.policy || grant.expires <= now) return refuse('invalid_grant');
  grant.expires = Math.min(grant.expires, now + TIME_AFTER_USE);
  return answerTokens(world, grant);
}

export const tokenRoutes: Routes = {
  'POST /identity/:policy/oauth2/v2.0/token': (call) => {
    if (call.body.grant_type === 'authorization_code') return exchangeCode(call);
    if (call.body.grant_type === 'refresh_token') return exchangeRefreshToken(call);
    return refuse('unsupported_grant_type');
  },
};
