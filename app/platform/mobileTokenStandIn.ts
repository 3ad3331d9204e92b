import { keyValueStore } from './keyValueStore';
import {
  type MobileToken,
  type MobileTokenClient,
  type MobileTokenError,
  MobileTokenFault,
  type MobileTokenSdk,
  type PendingTokenDetails,
  type VisualInspectionNonces,
} from './mobileTokenTypes';

/** A token as stored on the phone. */
interface StoredToken extends MobileToken {
  /** Used to sign with the token. */
  key: string;
}

/** Error codes of the backend and what they mean. */
const FAULTS: Record<string, MobileTokenFault> = {
  TOKEN_MUST_BE_RENEWED: MobileTokenFault.MustBeRenewed,
  TOKEN_MUST_BE_REPLACED: MobileTokenFault.MustBeReplaced,
  REATTESTATION_REQUIRED: MobileTokenFault.ReattestationRequired,
  TOKEN_ENCODING_CLOCK_SKEW: MobileTokenFault.ClockSkew,
  TOKEN_NOT_FOUND: MobileTokenFault.RemotelyNotFound,
  TOKEN_KEY_ATTESTATION_FAILED: MobileTokenFault.KeyAttestationFailed,
  TOKEN_COMMAND_ERROR: MobileTokenFault.Command,
  TOKEN_DEVICE_ATTESTATION_FAILED: MobileTokenFault.DeviceAttestationFailed,
  TOKEN_HAS_BEEN_RENEWED: MobileTokenFault.HasBeenRenewed,
  TOKEN_ENCODING_INVALID: MobileTokenFault.RemotelyInvalidEncoding,
  TOKEN_PERMISSION_DENIED: MobileTokenFault.RemotelyDenied,
  TOKEN_STATE_CHANGE_ILLEGAL: MobileTokenFault.IllegalStateChange,
};

const storageKey = (contextId: string) => `mobile-token.${contextId}`;

async function read(contextId: string): Promise<StoredToken | undefined> {
  const text = await keyValueStore.getItem(storageKey(contextId));
  return text ? JSON.parse(text) : undefined;
}

const sign = ({ tokenId, key }: StoredToken, action: string) => `${tokenId}.${action}.${key}`;

const createClient: MobileTokenSdk['createClient'] = ({ remoteTokenService: service }): MobileTokenClient => {
  const createPending = (contextId: string, { tokenId, initializationData }: PendingTokenDetails) =>
    ({ tokenId, contextId, isActivated: false, initializationData }) as const;

  const keep = async (contextId: string, tokenId: string, tokenDetails: string): Promise<MobileToken> => {
    const token: StoredToken = { tokenId, contextId, isActivated: true, ...JSON.parse(tokenDetails) };
    await keyValueStore.setItem(storageKey(contextId), JSON.stringify(token));
    return token;
  };

  return {
    hasToken: async (contextId) => (await read(contextId)) !== undefined,
    getToken: read,
    clearToken: (contextId) => keyValueStore.removeItem(storageKey(contextId)),
    async createToken(contextId) {
      const pending = createPending(contextId, await service.initiateNewMobileToken());
      const { tokenId, tokenDetails } = await service.activateNewMobileToken(pending);
      return keep(contextId, tokenId, tokenDetails);
    },
    async renewToken(token) {
      const container = sign(token as StoredToken, 'renew');
      const pending = createPending(token.contextId, await service.initiateMobileTokenRenewal(token, container));
      const { tokenId, tokenDetails } = await service.completeMobileTokenRenewal(pending, container, token);
      return keep(token.contextId, tokenId, tokenDetails);
    },
    encodeAsSecureContainer: async (token, _extraValues, actions) => sign(token as StoredToken, actions.join('+')),
    beginInspection: async (_contextId, nonces) => setInspection(nonces),
    endInspection: async () => setInspection(undefined),
  };
};

let inspection: VisualInspectionNonces | undefined;
const inspectionListeners = new Set<() => void>();

function setInspection(nonces: VisualInspectionNonces | undefined): void {
  inspection = nonces;
  for (const listener of inspectionListeners) listener();
}

/** For the inspection views: the running inspection, and a way to follow changes. */
export const getRunningInspection = () => inspection;
export function followInspection(listener: () => void): () => void {
  inspectionListeners.add(listener);
  return () => inspectionListeners.delete(listener);
}

/** Imitates the SDK: stores tokens, has the backend create them and signs with the key that it got. */
export const mobileTokenStandIn: MobileTokenSdk = {
  createClient,
  parseRemoteError(body) {
    const { code = '', message, reattestationData } = (body ?? {}) as Record<string, string | undefined>;
    const name = FAULTS[code];
    if (!name) return undefined;
    return Object.assign(new Error(message ?? code), { name, reattestationData }) satisfies MobileTokenError;
  },
  buildReattestation: async (contextId, tokenId, reattestationData) => ({
    data: `${contextId}.${tokenId}.${String(reattestationData)}`,
    type: 'PlayIntegrityAPIAttestation',
  }),
  isEmulator: async () => true,
  clock: { setEnabled: async () => {} },
  followExhaustedCodes: () => () => {},
};
