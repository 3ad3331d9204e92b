/*
 * Stores accounts with salted password hashes, and keeps the matching profiles in step. Accounts
 * are found by normalized email address or, more slowly, by user ID. The map key, the account and
 * the profile each hold the address, so a change has to go through changeEmail.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { type Profile, unnamedProfile } from '../user/unnamedProfile.ts';
import type { World } from '../world.ts';

export interface Account {
  userId: string;
  email: string;
  salt: Buffer;
  passwordHash: Buffer;
  /** Whether the user has signed in with Vipps before. */
  isLinkedWithVipps: boolean;
}

const hash = (password: string, salt: Buffer) => scryptSync(password, salt, 32);
const keyOf = (email: string) => email.trim().toLowerCase();

export interface NewAccount {
  email: string;
  password: string;
  profile?: Partial<Profile>;
}

/** Creates the account and its profile. Missing fields of the profile are empty. */
export function createAccount(world: World, { email, password, profile }: NewAccount): Account {
  // The first account gets '100001', the default owner in addContract. Changing an address keeps
  // the map's size, so no number comes twice.
  const userId = String(100_001 + world.accounts.size);
  // The cast covers the missing salt and hash, which setPassword fills in next.
  const account = { userId, email: email.trim(), isLinkedWithVipps: false } as Account;
  setPassword(account, password);
  world.accounts.set(keyOf(email), account);
  world.profiles.set(userId, { ...unnamedProfile(userId, account.email), ...profile });
  return account;
}

export const findAccount = (world: World, email: string) => world.accounts.get(keyOf(email));
export const findAccountById = (world: World, userId: string | undefined) =>
  [...world.accounts.values()].find((account) => account.userId === userId);

export function setPassword(account: Account, password: string): void {
  account.salt = randomBytes(16);
  account.passwordHash = hash(password, account.salt);
}

/**
 * timingSafeEqual throws on different lengths; both hashes have 32 bytes.
 */
export const isPasswordOf = (account: Account, password: string) =>
  timingSafeEqual(account.passwordHash, hash(password, account.salt));

export function changeEmail(world: World, account: Account, email: string): void {
  // Must come before the address changes, or the old key would be lost. Deleting first also keeps
  // the account when the old and new keys are equal.
  world.accounts.delete(keyOf(account.email));
  account.email = email.trim();
  world.accounts.set(keyOf(email), account);
  const profile = world.profiles.get(account.userId);
  if (profile) profile.email = account.email;
}
