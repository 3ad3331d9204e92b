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

/** How many times one call is repaired and repeated, in case the service keeps asking for the same. */
const MOST_RECOVERIES = 3;

/** A request to the ID-ticket service. Each attempt is signed with the current token. */
export type TokenRequest<Result> = (token?: MobileToken, reattestation?: Reattestation) => Promise<Result>;

/** How to get another token. Left out while the client itself is creating or renewing one. */
export interface TokenChanges {
  renew: (token: MobileToken) => Promise<MobileToken>;
  replace: (token?: MobileToken) => Promise<MobileToken | undefined>;
  /** For a token that may still be valid. Resolves with undefined if replacing it hasn't helped before. */
  replaceOnce: (token?: MobileToken) => Promise<MobileToken | undefined>;
}

/** The token and proof for one attempt. */
interface Attempt {
  token?: MobileToken | PendingMobileToken | undefined;
  reattestation?: Reattestation;
}

/** Tries to fix the fault. Returns what to use in the next attempt, or undefined to give up. */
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

/** Keeps the token and gives up; the next load tries again. */
const leaveForLater: Step = async () => undefined;

/** How each fault is fixed, whether it comes from the service or from the client. */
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
  // This phone can never get a token.
  [MobileTokenFault.DeviceIntegrity]: leaveForLater,
};

/** The faults that the log names, by where they occurred. */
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

/** For a failed request, reads the fault from its body. Other errors are returned unchanged. */
function classify(failure: unknown): Partial<MobileTokenError> {
  const { json } = (failure ?? {}) as { json?: unknown };
  return (json && mobileToken?.parseRemoteError(json)) || ((failure ?? {}) as Partial<MobileTokenError>);
}

/** Picks the fields to log. The full error may contain secrets of a token. */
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
 * Calls the ID-ticket service or the phone's token client. If there is a problem with the token, fixes it and tries
 * again. Failures are logged unless `kind` is "untold".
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

/** The data from a retry takes precedence over the client's own. */
export function reattestationToHeaders(ofClient?: Reattestation, ofRetry?: Reattestation): Record<string, string> {
  const reattestation = ofRetry ?? ofClient;
  return reattestation
    ? { 'x-reattestation-data': reattestation.data, 'x-reattestation-type': reattestation.type }
    : {};
}
