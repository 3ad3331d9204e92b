import type { ComponentType } from 'react';

/** Between the two calls of a creation or a renewal. What else it holds is the client's own. */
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

/** Tells anew that the phone is a real one. */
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

/** The backend's part of a token's life, which the app lends to the client. */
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

/** What can go wrong with a token. */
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

/** The form in which the client throws what it knows; the name is one of `MobileTokenFault`. */
export interface MobileTokenError extends Error {
  name: MobileTokenFault;
  /** Only when a re-attestation is required. */
  reattestationData?: unknown;
}

export type TokenAction = 'getFareContracts' | 'travelCard' | 'ticketInspection';

/** A secret of a ticket from which the phone makes its changing codes. Times in milliseconds since 1970. */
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
  /** The token's signature under what the app is about to do. */
  encodeAsSecureContainer(
    token: MobileToken,
    extraValues: string[],
    actions: TokenAction[],
    includeCertificate: boolean,
  ): Promise<string>;
  /** From now on, until the end, the two inspection views show codes. */
  beginInspection(contextId: string, nonces: VisualInspectionNonces, includeCertificate: boolean): Promise<void>;
  endInspection(contextId: string): Promise<void>;
}

interface MobileTokenClientConfig {
  tokenContextIds: string[];
  remoteTokenService: RemoteTokenService;
  deviceAttestation: 'PlayIntegrityAPIAttestation';
  logger: Record<'debug' | 'info' | 'warn' | 'error', () => void>;
}

/** What the app uses of the SDK for tickets that are bound to a traveller. */
export interface MobileTokenSdk {
  createClient(config: MobileTokenClientConfig): MobileTokenClient;
  /** The fault of which the body of a failed answer tells, or nothing when it tells of none. */
  parseRemoteError(body: unknown): MobileTokenError | undefined;
  buildReattestation(contextId: string, tokenId: string, reattestationData: unknown): Promise<Reattestation>;
  isEmulator(): Promise<boolean>;
  /** A clock of its own, for phones whose clock is wrong. */
  clock: { setEnabled(isEnabled: boolean): Promise<void> };
  /** Told when the nonces of the running inspection are used up. Gives what ends the listening. */
  followExhaustedCodes(listener: () => void): () => void;
}

interface InspectionViewProps {
  /** Of each side, in layout units. */
  size: number;
}

/** What an inspector's reader scans, and what the inspector compares with the eye. */
export interface MobileTokenViews {
  BarcodeInspectionView: ComponentType<InspectionViewProps>;
  VisualInspectionView: ComponentType<InspectionViewProps>;
}
