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

/** What changes the phone's token; absent while the client is in the middle of such a change itself. */
export interface TokenChanges {
  renew: (token: MobileToken) => Promise<MobileToken>;
  replace: (token?: MobileToken) => Promise<MobileToken>;
}

const { MustBeRenewed, MustBeReplaced, ReattestationRequired, ClockSkew, LocalTimeout, DeviceIntegrity } =
  MobileTokenFault;

const TOLD_REMOTELY: string[] = [
  MobileTokenFault.RemotelyNotFound,
  MobileTokenFault.KeyAttestationFailed,
  MobileTokenFault.Command,
  MobileTokenFault.DeviceAttestationFailed,
  MobileTokenFault.HasBeenRenewed,
  MobileTokenFault.RemotelyInvalidEncoding,
  MobileTokenFault.RemotelyDenied,
  MobileTokenFault.IllegalStateChange,
];
const TOLD_LOCALLY: string[] = [
  MobileTokenFault.NotFound,
  MobileTokenFault.KeyIntegrity,
  MobileTokenFault.PermissionDenied,
  MobileTokenFault.InvalidEncoding,
];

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

function tell(kind: 'Remote' | 'Native', told: string[], name: string | undefined, failure: unknown): void {
  const named = name && told.includes(name) ? ` named ${name}` : '';
  const message = `Unhandled ${kind}AbtError${named} encountered. Error:`;
  remoteLogger.error(LogSource.ID_TICKET, message, describe(failure));
}

/** Runs a request; when the service wants something of the token first, does that and tries again. */
export async function recoverRemotely<Result>(
  request: TokenRequest<Result>,
  token: MobileToken | PendingMobileToken | undefined,
  changes?: TokenChanges,
): Promise<Result> {
  let current = token;
  let reattestation: Reattestation | undefined;
  for (let left = MOST_RECOVERIES; ; left -= 1) {
    try {
      return await request(current?.isActivated ? current : undefined, reattestation);
    } catch (failure) {
      const fault = classify(failure);
      reattestation = undefined;
      if (left > 0 && fault.name === MustBeRenewed && current?.isActivated && changes) {
        current = await changes.renew(current);
      } else if (left > 0 && fault.name === MustBeReplaced && changes) {
        current = await changes.replace(current?.isActivated ? current : undefined);
      } else if (left > 0 && fault.name === ReattestationRequired && current && mobileToken) {
        const { contextId, tokenId } = current;
        reattestation = await mobileToken.buildReattestation(contextId, tokenId, fault.reattestationData);
      } else if (left > 0 && fault.name === ClockSkew && mobileToken) {
        await mobileToken.clock.setEnabled(true);
      } else {
        tell('Remote', TOLD_REMOTELY, fault.name, failure);
        throw fault;
      }
    }
  }
}

/** The same for what the phone does by itself. */
export async function recoverLocally<Result>(call: () => Promise<Result>, replace: () => Promise<unknown>) {
  for (let left = MOST_RECOVERIES; ; left -= 1) {
    try {
      return await call();
    } catch (failure) {
      const { name } = (failure ?? {}) as Partial<MobileTokenError>;
      if (name === DeviceIntegrity) throw failure;
      if (left > 0 && name === LocalTimeout && mobileToken) {
        await mobileToken.clock.setEnabled(true);
      } else if (left > 0 && name === MustBeReplaced) {
        await replace();
      } else {
        tell('Native', TOLD_LOCALLY, name, failure);
        throw failure;
      }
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
