import { randomBytes } from 'node:crypto';
import { createAccount } from './identity/accounts.ts';
import { testAccounts } from './identity/testAccounts.ts';
import { beginScenario, type ScenarioName } from './scenarios.ts';
import type { World } from './world.ts';

export function createWorld(start = new Date(), scenario: ScenarioName = 'usual'): World {
  const offset = start.getTime() - Date.now();
  const world: World = {
    now: () => new Date(Date.now() + offset),
    tokenKey: randomBytes(32),
    tokenLifetime: 3600,
    timeToIssue: 2000,
    accounts: new Map(),
    profiles: new Map(),
    codes: new Map(),
    refreshTokens: new Map(),
    sessions: new Map(),
    toggles: {},
    isEveryFeatureOn: false,
    failures: [],
    requests: [],
    logs: [],
  };
  for (const account of testAccounts) createAccount(world, account);
  beginScenario(world, scenario);
  return world;
}
