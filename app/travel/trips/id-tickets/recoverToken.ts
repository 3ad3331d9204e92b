import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { mobileToken } from '../../../platform/mobileToken';
import {
  type MobileToken,
  type MobileTokenError,
  MobileTokenFault,
  type PendingMobileToken,
  type Reattestation,
} from '../../../platform/mobileTokenTypes';

/** How often one call may mend something and try again: a service that keeps asking for the same would never let it end. */
const MOST_RECOVERIES = 3;

/** A request to the ID-ticket service. Each attempt signs with the token that holds by then. */
export type TokenRequest<Result> = (token?: MobileToken, reattestation?: Reattestation) => Promise<Result>;

/** What gives the phone another token; absent while the client is in the middle of just that. */
export interface TokenChanges {
  renew: (token: MobileToken) => Promise<MobileToken>;
  replace: (token?: MobileToken) => Promise<MobileToken | undefined>;
  /** For a token that may still be good: gives nothing when a new one has not helped before. */
  replaceOnce: (token?: MobileToken) => Promise<MobileToken | undefined>;
}

/** What an attempt goes with. */
interface Attempt {
  token?: MobileToken | PendingMobileToken | undefined;
  reattestation?: Reattestation;
}

/** Mends what it can and gives the next attempt, or nothing when there is no way on for now. */
type Step = (
  attempt: Attempt,
  fault: Partial<MobileTokenError>,
  changes: TokenChanges | undefined,
) => Promise<Attempt | undefined>;

const getActivated = ({ token }: Attempt) => (token?.isActivated ? token : undefined);

const renew: Step = async (attempt, _fault, changes) => {
  const token = getActivated(attempt);
  return token && changes && { token: await changes.renew(token) };
};

const replace: Step = async (attempt, _fault, changes) =>
  changes && { token: await changes.replace(getActivated(attempt)) };

const replaceOnce: Step = async (attempt, _fault, changes) => {
  const token = await changes?.replaceOnce(getActivated(attempt));
  return token && { token };
};

const proveThePhone: Step = async ({ token }, { reattestationData }) =>
  token &&
  mobileToken && {
    token,
    reattestation: await mobileToken.buildReattestation(token.contextId, token.tokenId, reattestationData),
  };

const useTokenClock: Step = async ({ token }) => {
  await mobileToken?.clock.setEnabled(true);
  return { token };
};

/** The token stays as it is, and the next load begins anew. */
const leaveForLater: Step = async () => undefined;

/** The way out of each fault, whether the service or the client tells of it. */
const WAYS_OUT: Record<MobileTokenFault, Step> = {
  [MobileTokenFault.MustBeRenewed]: renew,
  [MobileTokenFault.ReattestationRequired]: proveThePhone,
  [MobileTokenFault.ClockSkew]: useTokenClock,
  [MobileTokenFault.LocalTimeout]: useTokenClock,

  [MobileTokenFault.MustBeReplaced]: replace,
  [MobileTokenFault.HasBeenRenewed]: replace,
  [MobileTokenFault.RemotelyNotFound]: replace,
  [MobileTokenFault.NotFound]: replace,
  [MobileTokenFault.KeyIntegrity]: replace,

  [MobileTokenFault.RemotelyDenied]: replaceOnce,
  [MobileTokenFault.RemotelyInvalidEncoding]: replaceOnce,
  [MobileTokenFault.PermissionDenied]: replaceOnce,
  [MobileTokenFault.InvalidEncoding]: replaceOnce,

  [MobileTokenFault.IllegalStateChange]: leaveForLater,
  [MobileTokenFault.Command]: leaveForLater,
  [MobileTokenFault.KeyAttestationFailed]: leaveForLater,
  [MobileTokenFault.DeviceAttestationFailed]: leaveForLater,
  // Such a phone never gets a token.
  [MobileTokenFault.DeviceIntegrity]: leaveForLater,
};

/** Who failed, with the faults that the log names. */
const TOLD = {
  Remote: [
    MobileTokenFault.RemotelyNotFound,
    MobileTokenFault.KeyAttestationFailed,
    MobileTokenFault.Command,
    MobileTokenFault.DeviceAttestationFailed,
    MobileTokenFault.HasBeenRenewed,
    MobileTokenFault.RemotelyInvalidEncoding,
    MobileTokenFault.RemotelyDenied,
    MobileTokenFault.IllegalStateChange,
  ] as string[],
  Native: [
    MobileTokenFault.NotFound,
    MobileTokenFault.KeyIntegrity,
    MobileTokenFault.PermissionDenied,
    MobileTokenFault.InvalidEncoding,
  ] as string[],
};

/** Failed requests tell in their body what is wrong with the token; whatever else failed stays as it is. */
function classify(failure: unknown): Partial<MobileTokenError> {
  const { json } = (failure ?? {}) as { json?: unknown };
  return (json && mobileToken?.parseRemoteError(json)) || ((failure ?? {}) as Partial<MobileTokenError>);
}

/** The record of a failed request holds the whole answer, which may hold secrets of a token. */
const describe = (failure: unknown) => {
  const { response, error, name, message } = (failure ?? {}) as Record<string, Partial<Response & Error> | undefined>;
  return { status: response?.status, error: error?.message ?? message, name };
};

function tell(kind: keyof typeof TOLD, name: string | undefined, failure: unknown): void {
  if (kind === 'Native' && name === MobileTokenFault.DeviceIntegrity) return;
  const named = name && TOLD[kind].includes(name) ? ` named ${name}` : '';
  const message = `Unhandled ${kind}AbtError${named} encountered. Error:`;
  remoteLogger.error(LogSource.ID_TICKET, message, describe(failure));
}

/**
 * Runs a call of the service, or of the phone's own client. When something is wrong with the token, mends that first and
 * tries again. What can't be mended is logged, unless the caller does so.
 */
export async function recoverToken<Result>(
  request: TokenRequest<Result>,
  token: MobileToken | PendingMobileToken | undefined,
  changes?: TokenChanges,
  kind: keyof typeof TOLD | 'untold' = 'Remote',
): Promise<Result> {
  let attempt: Attempt = { token };
  for (let left = MOST_RECOVERIES; ; left -= 1) {
    try {
      return await request(getActivated(attempt), attempt.reattestation);
    } catch (failure) {
      const fault = classify(failure);
      const next = left > 0 && fault.name ? await WAYS_OUT[fault.name]?.(attempt, fault, changes) : undefined;
      if (!next) {
        if (kind !== 'untold') tell(kind, fault.name, failure);
        throw fault;
      }
      attempt = next;
    }
  }
}

/** Those of a retry count before the client's own. */
export function reattestationToHeaders(ofClient?: Reattestation, ofRetry?: Reattestation): Record<string, string> {
  const reattestation = ofRetry ?? ofClient;
  return reattestation
    ? { 'x-reattestation-data': reattestation.data, 'x-reattestation-type': reattestation.type }
    : {};
}
