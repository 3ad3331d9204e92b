import type { ComponentType } from 'react';

/** A token between the two calls that create or renew it. It may hold further data of the client. */
export interface PendingMobileToken {
  tokenId: string;
  contextId: string;
  isActivated: false;
}

/** Proves to the backend, and to an inspector, that this is the traveller's phone. */
export interface MobileToken {
  tokenId: string;
  contextId: string;
  isActivated: true;
  /** Milliseconds since 1970. */
  validityStart: number;
  validityEnd: number;
}

/** Renewed proof that the phone is genuine. */
export interface Reattestation {
  data: string;
  type: string;
}

export interface PendingTokenDetails {
  tokenId: string;
  initializationData: string;
}

export interface ActiveTokenDetails {
  tokenId: string;
  tokenDetails: string;
}

/** Calls to the backend that the app makes on the client's behalf. */
export interface RemoteTokenService {
  initiateNewMobileToken(): Promise<PendingTokenDetails>;
  activateNewMobileToken(pendingToken: PendingMobileToken): Promise<ActiveTokenDetails>;
  initiateMobileTokenRenewal(
    token: MobileToken,
    secureContainer: string,
    correlationId?: string,
    reattestation?: Reattestation,
  ): Promise<PendingTokenDetails>;
  completeMobileTokenRenewal(
    pendingToken: PendingMobileToken,
    secureContainer: string,
    token: MobileToken,
    correlationId?: string,
    reattestation?: Reattestation,
  ): Promise<ActiveTokenDetails>;
  getMobileTokenDetails(
    token: MobileToken,
    secureContainer: string,
    correlationId?: string,
    reattestation?: Reattestation,
  ): Promise<ActiveTokenDetails>;
}

export const MobileTokenFault = {
  MustBeRenewed: 'TokenMustBeRenewedRemoteTokenStateError',
  MustBeReplaced: 'TokenMustBeReplacedRemoteTokenStateError',
  ReattestationRequired: 'TokenReattestationRequiredRemoteTokenStateError',
  ClockSkew: 'TokenEncodingClockSkewError',
  LocalTimeout: 'TokenLocalTimeoutError',

  RemotelyNotFound: 'TokenNotFoundRemoteTokenStateError',
  KeyAttestationFailed: 'TokenKeyAttestationFailedRemoteTokenError',
  Command: 'TokenCommandError',
  DeviceAttestationFailed: 'TokenDeviceAttestationFailedRemoteTokenError',
  HasBeenRenewed: 'TokenHasBeenRenewedRemoteTokenStateError',
  RemotelyInvalidEncoding: 'TokenEncodingInvalidRemoteTokenStateError',
  RemotelyDenied: 'TokenPermissionDeniedRemoteTokenStateError',
  IllegalStateChange: 'TokenStateChangeIllegalRemoteTokenStateError',

  DeviceIntegrity: 'DeviceIntegrityError',
  NotFound: 'TokenNotFoundError',
  KeyIntegrity: 'TokenKeyIntegrityError',
  PermissionDenied: 'TokenPermissionDeniedError',
  InvalidEncoding: 'TokenEncodingInvalidError',
} as const;

export type MobileTokenFault = (typeof MobileTokenFault)[keyof typeof MobileTokenFault];

/** An error thrown by the client; `name` is one of `MobileTokenFault`. */
export interface MobileTokenError extends Error {
  name: MobileTokenFault;
  /** Only set if a re-attestation is required. */
  reattestationData?: unknown;
}

export type TokenAction = 'getFareContracts' | 'travelCard' | 'ticketInspection';

/** A ticket's secret, from which the phone generates its changing codes. Times are in milliseconds since 1970. */
export interface EncryptedNonce {
  nonce: string;
  validFrom: number;
  validTo: number;
  version: number;
}

export interface VisualInspectionNonces {
  encryptedNonces: EncryptedNonce[];
  tokenId: string;
}

export interface MobileTokenClient {
  hasToken(contextId: string): Promise<boolean>;
  getToken(contextId: string, correlationId: string): Promise<MobileToken | undefined>;
  createToken(contextId: string, correlationId: string): Promise<MobileToken>;
  renewToken(token: MobileToken, correlationId: string): Promise<MobileToken>;
  clearToken(contextId: string): Promise<void>;
  /** Signs the given actions with the token. */
  encodeAsSecureContainer(
    token: MobileToken,
    extraValues: string[],
    actions: TokenAction[],
    includeCertificate: boolean,
  ): Promise<string>;
  /** From now until `endInspection`, the two inspection views show codes. */
  beginInspection(contextId: string, nonces: VisualInspectionNonces, includeCertificate: boolean): Promise<void>;
  endInspection(contextId: string): Promise<void>;
}

interface MobileTokenClientConfig {
  tokenContextIds: string[];
  remoteTokenService: RemoteTokenService;
  deviceAttestation: 'PlayIntegrityAPIAttestation';
  logger: Record<'debug' | 'info' | 'warn' | 'error', () => void>;
}

/** The parts of the SDK for tickets bound to a traveller that the app uses. */
export interface MobileTokenSdk {
  createClient(config: MobileTokenClientConfig): MobileTokenClient;
  /** Reads the fault from the body of a failed answer; undefined if there is none. */
  parseRemoteError(body: unknown): MobileTokenError | undefined;
  buildReattestation(contextId: string, tokenId: string, reattestationData: unknown): Promise<Reattestation>;
  isEmulator(): Promise<boolean>;
  /** The SDK's own clock, for phones whose clock is wrong. */
  clock: { setEnabled(isEnabled: boolean): Promise<void> };
  /** Calls the listener when the running inspection has used up its nonces. Returns a function that unsubscribes. */
  followExhaustedCodes(listener: () => void): () => void;
}

interface InspectionViewProps {
  /** Side length in layout units. */
  size: number;
}

/** Views for an inspection: one for the inspector's scanner, one to compare by eye. */
export interface MobileTokenViews {
  BarcodeInspectionView: ComponentType<InspectionViewProps>;
  VisualInspectionView: ComponentType<InspectionViewProps>;
}
