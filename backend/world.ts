import type { Failure } from './failures.ts';
import type { Account } from './identity/accounts.ts';
import type { Profile } from './user/unnamedProfile.ts';

export interface RecordedRequest {
  method: string;
  path: string;
  headers: Record<string, unknown>;
  /** The signed-in user who sent the request. */
  userId: string | undefined;
  body: unknown;
  /** In milliseconds by this machine's clock. */
  receivedAt: number;
  /** When the request was refused, if it was. */
  refusedAt?: number;
}

/** The whole state of a backend. Each start creates a new one. */
export interface World {
  /** The backend's clock: begins at the given time and runs on from there. */
  now(): Date;
  tokenKey: Buffer;
  /** The lifetime of access tokens, in seconds. */
  tokenLifetime: number;
  /** Milliseconds from a payment to its ticket. */
  timeToIssue: number;
  accounts: Map<string, Account>;
  profiles: Map<string, Profile>;
  /** Grants by their one-time code, and below by their refresh token. */
  codes: Map<string, Grant & { challenge: string; redirectUri: string; expires: number }>;
  refreshTokens: Map<string, Grant & { expires: number }>;
  /** User ids by session cookie. */
  sessions: Map<string, string>;
  toggles: Record<string, boolean | number | string>;
  /** The value of toggles that aren't set. */
  isEveryFeatureOn: boolean;
  failures: Failure[];
  requests: RecordedRequest[];
  // biome-ignore lint/suspicious/noExplicitAny: tests look into records of many forms
  logs: any[];
}

export interface Grant {
  /** Tokens can only be renewed with the same policy. */
  policy: string;
  userId: string;
  /** Extra claims for the tokens. */
  claims: Record<string, unknown>;
}
