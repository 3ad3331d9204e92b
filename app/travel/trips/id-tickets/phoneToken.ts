import { inTime } from '../../../core/lifecycle/inTime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getUserId } from '../../../core/session/userId';
import { getValueFor, setValueFor } from '../../../core/storage/keyValueStorage';
import { mobileToken } from '../../../platform/mobileToken';
import type { MobileToken, MobileTokenClient } from '../../../platform/mobileTokenTypes';
import { recoverLocally, recoverRemotely, type TokenRequest } from './recoverToken';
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

function getClient(): MobileTokenClient {
  if (!tokenClient) throw new Error('This phone can not hold a token');
  return tokenClient;
}

export const shouldTokenBeRenewed = ({ validityEnd }: MobileToken): boolean => validityEnd <= Date.now() + HOUR;

/** The stored token, if it is the signed-in traveller's. */
export async function getStoredToken(): Promise<MobileToken | undefined> {
  const client = getClient();
  const token = (await client.hasToken(CONTEXT)) ? await client.getToken(CONTEXT, ID) : undefined;
  const owner = (await getValueFor(OWNER)) as { userId?: string; tokenId?: string } | null;
  const isOwn = owner?.userId === getUserId() && owner?.tokenId === token?.tokenId;
  return isOwn ? token : undefined;
}

/** A token that comes when its traveller has gone stays nobody's. */
async function claim(userId: string | null, token: MobileToken): Promise<MobileToken> {
  if (userId !== getUserId()) throw new Error('The traveller has changed');
  await setValueFor(OWNER, { userId, tokenId: token.tokenId });
  return token;
}

let change: { userId: string | null; token: Promise<MobileToken> } | undefined;

/** All who need another token at one time get the same; another traveller's comes after it. */
async function changeOnce(make: () => Promise<MobileToken>): Promise<MobileToken> {
  const userId = getUserId();
  while (change && change.userId !== userId) await change.token.catch(ignore);
  if (change) return change.token;
  const makeInTime = async () => {
    try {
      const claimed = make().then((token) => claim(userId, token));
      const token = await inTime(claimed, LONGEST_CHANGE);
      if (!token) throw new Error('The token service does not answer');
      return token;
    } finally {
      change = undefined;
    }
  };
  change = { userId, token: makeInTime() };
  return change.token;
}

async function create(): Promise<MobileToken> {
  const client = getClient();
  const userId = getUserId();
  await client.clearToken(CONTEXT);
  return claim(userId, await client.createToken(CONTEXT, ID));
}

/** Only of the token that the phone still holds: of an older one, somebody else has made a newer already. */
const isReplaced = (stored: MobileToken | undefined, token: MobileToken | undefined): stored is MobileToken =>
  stored !== undefined && token !== undefined && stored.tokenId !== token.tokenId;

export const createToken = () => changeOnce(create);

export const renewToken = (token: MobileToken) =>
  changeOnce(() =>
    recoverLocally(async () => {
      const stored = await getStoredToken();
      return isReplaced(stored, token) ? stored : getClient().renewToken(token, ID);
    }, create),
  );

const replaceToken = (token?: MobileToken) =>
  changeOnce(async () => {
    const stored = await getStoredToken();
    return isReplaced(stored, token) ? stored : create();
  });

export const clearToken = () => getClient().clearToken(CONTEXT);

/** Renews or replaces the token when the service asks for it, and tries again with the new one. */
export const handleRemoteAbtError = <Result>(request: TokenRequest<Result>, token: MobileToken | undefined) =>
  recoverRemotely(request, token, { renew: renewToken, replace: replaceToken });

export const handleNativeAbtError = <Result>(call: () => Promise<Result>) => recoverLocally(call, createToken);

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
  const stored = await getStoredToken();
  if (!stored) return createOrLog();
  if (!shouldTokenBeRenewed(stored)) return stored;
  const renewed = await inTime(renewToken(stored), holds(stored) ? PATIENCE : LONGEST_CHANGE).catch(ignore);
  if (renewed) return renewed;
  return holds(stored) ? stored : createOrLog();
}
