import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { System } from './specs.ts';

/** Folder of the built app, as plain script: bytecode only runs on phones. */
export const APP = 'dist/phones';

/** The backend's address in the build. Each test replaces it with its own backend. */
export const BACKEND = 'http://backend.invalid';

/** Prefix of links that open the app. */
export const LINKS = 'http://links.invalid';

/** The identity provider's name for signing in, as in its page's address. */
export const SIGN_IN = 'B2C_1A_SIGNIN';

export function findBundle(system: System): string {
  const { fileMetadata } = JSON.parse(readFileSync(join(APP, 'metadata.json'), 'utf8'));
  return join(APP, fileMetadata[system].bundle);
}
