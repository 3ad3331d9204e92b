import { inTime, inTimeOrFail } from '../../../core/lifecycle/inTime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { rememberTraveller } from '../../../core/session/rememberTraveller';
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
/** Names the traveller and the token that is theirs. */
const OWNER = 'id-ticket-token-owner';

const HOUR = 3_600_000;
/** Milliseconds after which a creation or a renewal is given up, so that the next one can begin. */
const LONGEST_CHANGE = 20_000;
/** Milliseconds for a renewal while the old token still holds: somebody waits for a code. */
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

/** Known from this run, even if the phone could not write it down. */
let owner: Owner | undefined;

const getOwner = async (): Promise<Owner> => owner ?? ((await readValue(OWNER)) as Owner | null) ?? {};

async function findStoredToken(): Promise<MobileToken | undefined> {
  const client = getClient();
  const token = (await client.hasToken(CONTEXT)) ? await client.getToken(CONTEXT, ID) : undefined;
  const { userId, tokenId } = await getOwner();
  return userId === getUserId() && tokenId === token?.tokenId ? token : undefined;
}

/** The stored token, if it is the signed-in traveller's. Rejects when the phone can't tell. */
export const getStoredToken = () => unlessHanging(findStoredToken(), 'The phone does not give its token');

/** A phone that can't tell has none to use: another one can be made. */
const getUsableToken = () => getStoredToken().catch(ignore);

const tokenListeners = new Set<(tokenId: string) => void>();

/** Tells of each new token by its id. Gives what ends the listening. */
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

/** All who need another token at one time get the same; another traveller's comes after it. */
async function changeOnce(make: () => Promise<MobileToken>): Promise<MobileToken> {
  const userId = getUserId();
  while (change && change.userId !== userId) await change.token.catch(ignore);
  if (change) return change.token;
  const isStillThere = rememberTraveller();
  const makeInTime = async () => {
    try {
      const claimed = make().then((token) => {
        // One that comes when its traveller has gone stays nobody's.
        if (!isStillThere()) throw new Error('The traveller has changed');
        return claim(userId, token);
      });
      return await inTimeOrFail(claimed, LONGEST_CHANGE, 'The token service does not answer');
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

/** What a creation that fails can do itself: begin on clean ground. */
const changesOfCreation: TokenChanges = { renew: async (token) => token, replace: clear, replaceOnce: clear };

/** A token that may still hold stays until the new one is there: in a tunnel none would come. */
async function create(isDead: boolean): Promise<MobileToken> {
  const { userId } = await getOwner().catch((): Owner => ({}));
  if (isDead || (userId && userId !== getUserId())) await clear();
  return recoverToken(() => getClient().createToken(CONTEXT, ID), undefined, changesOfCreation, 'untold');
}

/** Those that were made because the service, or the client, would not take the one before. */
const madeInDoubt = new Set<string>();

async function createInDoubt(): Promise<MobileToken> {
  const token = await create(false);
  madeInDoubt.add(token.tokenId);
  return token;
}

const canBeDoubted = (token: MobileToken | undefined) => token !== undefined && !madeInDoubt.has(token.tokenId);

/** What a renewal that fails can do itself: one that is refused because the token must be renewed leads nowhere. */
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
        // Of an older one, somebody else has made a newer already.
        const newest = (await getUsableToken()) ?? current;
        return newest.tokenId === token.tokenId ? getClient().renewToken(token, ID) : newest;
      },
      token,
      changesOfRenewal,
      'Native',
    ),
  );

/** Only the token that the phone still holds: instead of an older one, somebody else has made a newer already. */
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

/** Renews or replaces the token when the service asks for it, and tries again with the new one. */
export const handleRemoteAbtError = <Result>(request: TokenRequest<Result>, token: MobileToken | undefined) =>
  recoverToken(request, token, changes);

/** The same for what the phone does by itself. */
export const handleNativeAbtError = <Result>(call: TokenRequest<Result>, token?: MobileToken) =>
  recoverToken(call, token, changes, 'Native');

const holds = ({ validityEnd }: MobileToken) => validityEnd > Date.now();

async function createOrLog(): Promise<MobileToken | undefined> {
  try {
    return await createToken();
  } catch (error) {
    const { response, name, message } = (error ?? {}) as { response?: Response; name?: string; message?: string };
    // The service says that it rests.
    if (response?.status !== 503) {
      const details = { status: response?.status, name, message };
      remoteLogger.error(LogSource.ID_TICKET, 'Could not get or create ABT token', details);
    }
    return undefined;
  }
}

/** The signed-in traveller's token, made or renewed when need be; nothing when none can be had. */
export async function getAbtToken(): Promise<MobileToken | undefined> {
  if (!tokenClient || !getUserId()) return undefined;
  const stored = await getUsableToken();
  if (!stored) return createOrLog();
  if (!shouldTokenBeRenewed(stored)) return stored;
  const renewed = await inTime(renewToken(stored), holds(stored) ? PATIENCE : LONGEST_CHANGE).catch(ignore);
  if (renewed) return renewed;
  if (holds(stored)) return stored;
  const created = await createOrLog();
  if (created) return created;
  // A phone whose clock is ahead takes a good token for a dead one. The client, which has a clock of its own, can tell.
  const left = await getUsableToken();
  return left && left.tokenId === stored.tokenId ? left : undefined;
}
