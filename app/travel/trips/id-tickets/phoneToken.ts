import { waitAtMost, withTimeout } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { getUserId } from '../../../core/session/userId';
import { readValue, setValueFor } from '../../../core/storage/keyValueStorage';
import { mobileToken } from '../../../platform/mobileToken';
import type { MobileToken, MobileTokenClient } from '../../../platform/mobileTokenTypes';
import { unlessHanging } from '../../../platform/unlessHanging';
import { recoverToken, type TokenChanges, type TokenRequest } from './recoverToken';
import { createRemoteTokenService } from './remoteTokenService';

/** The app has one token. */
export const DEFAULT_TOKEN_CONTEXT_ID = 'primary';
export const STATIC_CORRELATION_ID = 'static-correlation-id';

const CONTEXT = DEFAULT_TOKEN_CONTEXT_ID;
const ID = STATIC_CORRELATION_ID;
/** Stores which traveller the token belongs to. */
const OWNER = 'id-ticket-token-owner';

const HOUR = 3_600_000;
/** Milliseconds after which creating or renewing a token is given up, so that the next attempt can begin. */
const LONGEST_CHANGE = 20_000;
/** Milliseconds for a renewal while the old token is still valid: somebody may be waiting for a code. */
const PATIENCE = 3000;

const ignore = () => {};

/** Undefined where the phone can't hold a token. */
export const tokenClient: MobileTokenClient | undefined = mobileToken?.createClient({
  tokenContextIds: [CONTEXT],
  remoteTokenService: createRemoteTokenService(),
  deviceAttestation: 'PlayIntegrityAPIAttestation',
  logger: { debug: ignore, info: ignore, warn: ignore, error: ignore },
});

export function getClient(): MobileTokenClient {
  if (!tokenClient) throw new Error('This phone can not hold a token');
  return tokenClient;
}

export const shouldTokenBeRenewed = ({ validityEnd }: MobileToken): boolean => validityEnd <= Date.now() + HOUR;

interface Owner {
  userId?: string | null;
  tokenId?: string;
}

/** Kept in memory in case the phone couldn't store it. */
let owner: Owner | undefined;

const getOwner = async (): Promise<Owner> => owner ?? ((await readValue(OWNER)) as Owner | null) ?? {};

async function findStoredToken(): Promise<MobileToken | undefined> {
  const client = getClient();
  const token = (await client.hasToken(CONTEXT)) ? await client.getToken(CONTEXT, ID) : undefined;
  const { userId, tokenId } = await getOwner();
  return userId === getUserId() && tokenId === token?.tokenId ? token : undefined;
}

/** The stored token if it belongs to the signed-in traveller. Rejects if the phone can't read it. */
export const getStoredToken = () => unlessHanging(findStoredToken(), 'The phone does not give its token');

/** A token that can't be read counts as missing, so that a new one can be created. */
const getUsableToken = () => getStoredToken().catch(ignore);

const tokenListeners = new Set<(tokenId: string) => void>();

/** Calls the listener with the id of each new token. Returns a function that stops it. */
export function followToken(listener: (tokenId: string) => void): () => void {
  tokenListeners.add(listener);
  return () => tokenListeners.delete(listener);
}

async function claim(userId: string | null, token: MobileToken): Promise<MobileToken> {
  owner = { userId, tokenId: token.tokenId };
  for (const listener of tokenListeners) listener(token.tokenId);
  await setValueFor(OWNER, owner);
  return token;
}

let change: { userId: string | null; token: Promise<MobileToken> } | undefined;

/** Callers that need a new token at the same time get the same one. Other travellers have to wait. */
async function changeOnce(make: () => Promise<MobileToken>): Promise<MobileToken> {
  const userId = getUserId();
  while (change && change.userId !== userId) await change.token.catch(ignore);
  if (change) return change.token;
  const isStillThere = createSameTravellerCheck();
  const makeInTime = async () => {
    try {
      const claimed = make().then((token) => {
        // A token that arrives after its traveller has signed out must not be used.
        if (!isStillThere()) throw new Error('The traveller has changed');
        return claim(userId, token);
      });
      return await withTimeout(claimed, LONGEST_CHANGE, 'The token service does not answer');
    } finally {
      change = undefined;
    }
  };
  change = { userId, token: makeInTime() };
  return change.token;
}

const clear = async () => {
  await getClient().clearToken(CONTEXT).catch(ignore);
  return undefined;
};

/** If creating fails, the only remedy is to delete the old token and try again. */
const changesOfCreation: TokenChanges = { renew: async (token) => token, replace: clear, replaceOnce: clear };

/** A token that may still be valid stays until the new one exists: offline there would be none. */
async function create(isDead: boolean): Promise<MobileToken> {
  const { userId } = await getOwner().catch((): Owner => ({}));
  if (isDead || (userId && userId !== getUserId())) await clear();
  return recoverToken(() => getClient().createToken(CONTEXT, ID), undefined, changesOfCreation, 'untold');
}

/** Ids of tokens that were created because the previous one was rejected without a clear reason. */
const madeInDoubt = new Set<string>();

async function createInDoubt(): Promise<MobileToken> {
  const token = await create(false);
  madeInDoubt.add(token.tokenId);
  return token;
}

const canBeDoubted = (token: MobileToken | undefined) => token !== undefined && !madeInDoubt.has(token.tokenId);

/** While a token is being renewed, "must be renewed" can only mean that a new one is needed. */
const changesOfRenewal: TokenChanges = {
  renew: () => create(true),
  replace: () => create(true),
  replaceOnce: async (token) => (canBeDoubted(token) ? createInDoubt() : undefined),
};

export const createToken = () => changeOnce(() => create(false));

export const renewToken = (token: MobileToken) =>
  changeOnce(() =>
    recoverToken(
      async (current = token) => {
        // If the token has already been replaced, the newer one is used.
        const newest = (await getUsableToken()) ?? current;
        return newest.tokenId === token.tokenId ? getClient().renewToken(token, ID) : newest;
      },
      token,
      changesOfRenewal,
      'Native',
    ),
  );

/** Replaces the token, unless that has already happened: then the newer one is used. */
const exchange = (token: MobileToken | undefined, make: () => Promise<MobileToken>) =>
  changeOnce(async () => {
    const stored = await getUsableToken();
    return stored && token && stored.tokenId !== token.tokenId ? stored : make();
  });

const changes: TokenChanges = {
  renew: renewToken,
  replace: (token) => exchange(token, () => create(true)),
  replaceOnce: async (token) => (canBeDoubted(token) ? exchange(token, createInDoubt) : undefined),
};

export const clearToken = () => getClient().clearToken(CONTEXT);

/** Sends a request; if the service rejects the token, renews or replaces it and tries again. */
export const handleRemoteAbtError = <Result>(request: TokenRequest<Result>, token: MobileToken | undefined) =>
  recoverToken(request, token, changes);

/** The same for calls to the phone's token client. */
export const handleNativeAbtError = <Result>(call: TokenRequest<Result>, token?: MobileToken) =>
  recoverToken(call, token, changes, 'Native');

const holds = ({ validityEnd }: MobileToken) => validityEnd > Date.now();

async function createOrLog(): Promise<MobileToken | undefined> {
  try {
    return await createToken();
  } catch (error) {
    const { response, name, message } = (error ?? {}) as { response?: Response; name?: string; message?: string };
    // 503 means that the service is paused.
    if (response?.status !== 503) {
      const details = { status: response?.status, name, message };
      remoteLogger.error(LogSource.ID_TICKET, 'Could not get or create ABT token', details);
    }
    return undefined;
  }
}

/** The signed-in traveller's token, created or renewed if necessary; undefined if that fails. */
export async function getAbtToken(): Promise<MobileToken | undefined> {
  if (!tokenClient || !getUserId()) return undefined;
  const stored = await getUsableToken();
  if (!stored) return createOrLog();
  if (!shouldTokenBeRenewed(stored)) return stored;
  const renewed = await waitAtMost(renewToken(stored), holds(stored) ? PATIENCE : LONGEST_CHANGE).catch(ignore);
  if (renewed) return renewed;
  if (holds(stored)) return stored;
  const created = await createOrLog();
  if (created) return created;
  // With a wrong clock the phone may take a valid token for an expired one. The client has its own clock and will
  // notice.
  const left = await getUsableToken();
  return left && left.tokenId === stored.tokenId ? left : undefined;
}
