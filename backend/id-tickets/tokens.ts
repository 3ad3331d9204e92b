/*
 * Issues the tokens with which phones sign their ID ticket requests, and checks those signatures.
 * A token starts as pending in begin, becomes live in complete, and ends as renewed when the same
 * phone completes another or the user deletes it. Old tokens stay in the world's list, so that
 * readSignature can tell a replaced token from an unknown one.
 */
import { randomBytes } from 'node:crypto';
import { type Call, HttpError, type Routes, requireUserId } from '../router.ts';
import type { World } from '../world.ts';

const YEAR = 365 * 86_400_000;

/** With this a phone proves whose it is. */
interface Token {
  tokenId: string;
  userId: string;
  installationId: string;
  /** The secret for signing, which only the token's phone knows. */
  key: string;
  /**
   * Moves from left to right; nothing here makes a renewed token live again.
   */
  state: 'pending' | 'live' | 'renewed';
  /**
   * Milliseconds since 1970, like validityEnd. The token list turns both into ISO text.
   */
  validityStart: number;
  validityEnd: number;
}

const tokensOf = new WeakMap<World, Token[]>();

/** All tokens, including old ones. */
export function getTokens(world: World): Token[] {
  const tokens = tokensOf.get(world) ?? [];
  tokensOf.set(world, tokens);
  return tokens;
}

/**
 * The answer leaves out the key, which the phone gets from complete. The initialization data is
 * random and isn't stored.
 */
function begin(call: Call) {
  const now = call.world.now().getTime();
  const token: Token = {
    tokenId: randomBytes(8).toString('hex'),
    userId: requireUserId(call),
    installationId: String(call.request.headers.terminalinstallationid),
    key: randomBytes(16).toString('hex'),
    state: 'pending',
    validityStart: now,
    validityEnd: now + YEAR,
  };
  getTokens(call.world).push(token);
  return { json: { tokenId: token.tokenId, initializationData: randomBytes(16).toString('hex') } };
}

/** Activates a new token and ends the phone's earlier ones. */
function complete(call: Call) {
  // The path and the body must name the same token. A second activation fails here, since the
  // token is no longer pending.
  const token = getTokens(call.world).find(
    ({ tokenId, userId, state }) =>
      tokenId === call.params.tokenId &&
      userId === requireUserId(call) &&
      state === 'pending' &&
      call.body.tokenId === tokenId,
  );
  if (!token) throw new HttpError(403, 'There is no such token to activate', 'TOKEN_STATE_CHANGE_ILLEGAL');
  // This loop also reaches the new token itself, so its state has to become live afterwards; in
  // the opposite order it would end as renewed.
  for (const other of getTokens(call.world)) {
    if (other.installationId === token.installationId) other.state = 'renewed';
  }
  token.state = 'live';
  return { json: describe(token) };
}

/**
 * The details are JSON text inside the JSON answer, so the receiver has to parse twice.
 */
const describe = ({ tokenId, key, validityStart, validityEnd }: Token) => ({
  activeTokenDetails: { tokenId, tokenDetails: JSON.stringify({ key, validityStart, validityEnd }) },
});

/** The live token that signed this request for the wanted action. */
export function readSignature(call: Call, wantedAction: string): Token {
  // The header has the form tokenId.action.key. Without the header no token matches, and the
  // request ends in the first error below.
  const [tokenId, action, key] = String(call.request.headers['x-signed-token']).split('.');
  const token = getTokens(call.world).find((one) => one.tokenId === tokenId && one.key === key);
  // It may be of an earlier run of this backend.
  if (!token) throw new HttpError(403, 'Nobody knows this token', 'TOKEN_MUST_BE_REPLACED');
  if (token.userId !== requireUserId(call))
    throw new HttpError(403, 'It is another’s token', 'TOKEN_PERMISSION_DENIED');
  // Pending tokens are refused here as well.
  if (token.state !== 'live') throw new HttpError(403, 'There is a newer token', 'TOKEN_HAS_BEEN_RENEWED');
  if (action !== wantedAction) throw new HttpError(403, 'It signs something else', 'TOKEN_ENCODING_INVALID');
  return token;
}

/**
 * May hold several tokens, one for each phone of the user.
 */
const liveTokens = (call: Call) => {
  const userId = requireUserId(call);
  return getTokens(call.world).filter((token) => token.userId === userId && token.state === 'live');
};

/**
 * Renewal takes two steps, both signed by the old token. That one must stay live in between, and
 * it does: begin changes no other token, and complete retires the old one when the new one goes
 * live.
 */
export const tokenServiceRoutes: Routes = {
  'POST /id-ticket/app/tokens': begin,
  'POST /id-ticket/app/tokens/:tokenId/complete': complete,
  'POST /id-ticket/app/tokens/:tokenId/renew': (call) => {
    readSignature(call, 'renew');
    return begin(call);
  },
  'POST /id-ticket/app/tokens/:tokenId/renew/complete': (call) => {
    readSignature(call, 'renew');
    return complete(call);
  },
  'GET /id-ticket/app/tokens/:tokenId': (call) => ({ json: describe(readSignature(call, 'renew')) }),
  'GET /id-ticket/app/tokens': (call) => {
    readSignature(call, 'travelCard');
    return {
      json: liveTokens(call).map(({ tokenId, validityStart, validityEnd, installationId }) => ({
        tokenId,
        canBeInspected: true,
        validityStart: new Date(validityStart).toISOString(),
        validityEnd: new Date(validityEnd).toISOString(),
        belongsToDevice: installationId,
      })),
    };
  },
  'DELETE /id-ticket/app/tokens': (call) => {
    // The filter made a new array, so changing states during the loop skips no token.
    for (const token of liveTokens(call)) token.state = 'renewed';
    return { status: 204 };
  },
  'DELETE /id-ticket/app/token/:tokenId': (call) => {
    // A token that isn't among the user's live ones changes nothing, and the answer is still 204.
    for (const token of liveTokens(call)) if (token.tokenId === call.params.tokenId) token.state = 'renewed';
    return { status: 204 };
  },
};
