import type { Failure } from './failures.ts';
import type { Account } from './identity/accounts.ts';
import type { Profile } from './user/unnamedProfile.ts';

export interface RecordedRequest {
  method: string;
  path: string;
  headers: Record<string, unknown>;
  /** Who asked, if they were signed in. */
  userId: string | undefined;
  body: unknown;
  /** In milliseconds by this machine's clock. */
  receivedAt: number;
  /** The same, when the answer was a no. */
  refusedAt?: number;
}

/** All that one backend knows. It begins anew with each start. */
export interface World {
  /** The backend's clock: begins at the given time and runs on from there. */
  now(): Date;
  tokenKey: Buffer;
  /** Seconds until an access token ends. */
  tokenLifetime: number;
  /** Milliseconds from a payment to its ticket. */
  timeToIssue: number;
  accounts: Map<string, Account>;
  profiles: Map<string, Profile>;
  /** From a one-time code or a refresh token to what it stands for. */
  codes: Map<string, Grant & { challenge: string; redirectUri: string; expires: number }>;
  refreshTokens: Map<string, Grant & { expires: number }>;
  /** From a browser's session cookie to the user's id. */
  sessions: Map<string, string>;
  toggles: Record<string, boolean | number | string>;
  /** Stands in for the toggles that aren't set. */
  isEveryFeatureOn: boolean;
  failures: Failure[];
  requests: RecordedRequest[];
  // biome-ignore lint/suspicious/noExplicitAny: tests look into records of many forms
  logs: any[];
}

export interface Grant {
  /** Only the policy that gave it takes it back. */
  policy: string;
  userId: string;
  /** What the tokens tell about the sign-in besides who it is. */
  claims: Record<string, unknown>;
}
