import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { System } from './specs.ts';

/** Where the app for phones lies, as a script that can be read: bytecode runs only on them. */
export const APP = 'dist/phones';

/** The one address that the build knows. Each journey has a backend of its own behind it. */
export const BACKEND = 'http://backend.invalid';

/** How the links begin that open the app, whoever sent them. */
export const LINKS = 'http://links.invalid';

/** The identity provider's name for signing in, which stands in the address of its page. */
export const SIGN_IN = 'B2C_1A_SIGNIN';

export function findBundle(system: System): string {
  const { fileMetadata } = JSON.parse(readFileSync(join(APP, 'metadata.json'), 'utf8'));
  return join(APP, fileMetadata[system].bundle);
}
