import { randomBytes } from 'node:crypto';
import type { Failure } from './failures.ts';
import { type Account, createAccount } from './identity/accounts.ts';
import type { Profile } from './user/profile.ts';

export interface RecordedRequest {
  method: string;
  path: string;
  headers: Record<string, unknown>;
  body: unknown;
}

/** All that one backend knows. It begins anew with each start. */
export interface World {
  /** The backend's clock: begins at the given time and runs on from there. */
  now(): Date;
  tokenKey: Buffer;
  /** Seconds until an access token ends. */
  tokenLifetime: number;
  accounts: Map<string, Account>;
  profiles: Map<string, Profile>;
  /** From a one-time code or a refresh token to what it stands for. */
  codes: Map<string, Grant & { challenge: string; redirectUri: string; expires: number }>;
  refreshTokens: Map<string, Grant>;
  /** From a browser's session cookie to the user's id. */
  sessions: Map<string, string>;
  toggles: Record<string, boolean | number | string>;
  failures: Failure[];
  requests: RecordedRequest[];
  // biome-ignore lint/suspicious/noExplicitAny: tests look into records of many forms
  logs: any[];
}

export interface Grant {
  userId: string;
  /** What the tokens tell about the sign-in besides who it is. */
  claims: Record<string, unknown>;
}

export function createWorld(start = new Date()): World {
  const offset = start.getTime() - Date.now();
  const world: World = {
    now: () => new Date(Date.now() + offset),
    tokenKey: randomBytes(32),
    tokenLifetime: 3600,
    accounts: new Map(),
    profiles: new Map(),
    codes: new Map(),
    refreshTokens: new Map(),
    sessions: new Map(),
    toggles: {},
    failures: [],
    requests: [],
    logs: [],
  };
  createAccount(world, {
    email: 'kari@example.com',
    password: 'kari1234',
    profile: {
      firstName: 'Kari',
      lastName: 'Nordmann',
      phoneNumber: { countryCode: '47', nationalNumber: '90000001' },
    },
  });
  createAccount(world, {
    email: 'sven@example.com',
    password: 'sven1234',
    profile: {
      firstName: 'Sven',
      lastName: 'Svensson',
      phoneNumber: { countryCode: '46', nationalNumber: '700000002' },
    },
  });
  return world;
}
