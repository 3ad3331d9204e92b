import { keyValueStore } from '../../platform/keyValueStore';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { parseJwt } from './parseJwt';

const BEFORE_USER_ID = '@app:authMigrationBeforeUserId';
const VISIBILITY_DATA = '@app:authMigrationVisibilityData';

async function read<Missing>(key: string, missing: Missing): Promise<unknown> {
  try {
    const stored = await keyValueStore.getItem(key);
    return stored === null ? missing : JSON.parse(stored);
  } catch {
    return missing;
  }
}

const write = (key: string, value: unknown) =>
  keyValueStore.setItem(key, JSON.stringify(value)).catch(doNothingAndReturnUndefined);

/** The id that the user had before the accounts moved to the identity provider. */
export const getMigrationBeforeUserId = () => read(BEFORE_USER_ID, undefined);
export const setMigrationBeforeUserId = (userId: unknown) => write(BEFORE_USER_ID, userId);
export const deleteMigrationBeforeUserId = () =>
  keyValueStore.removeItem(BEFORE_USER_ID).catch(doNothingAndReturnUndefined);

export const getAuthMigrationVisibilityData = () => read(VISIBILITY_DATA, null);
export const setAuthMigrationVisibilityData = (data: unknown) => write(VISIBILITY_DATA, data);

/** After the first sign-in that follows the move: tells whether the user got another id, then forgets the old one. */
export async function checkUserMigrationData(idToken: string): Promise<void> {
  const claims = parseJwt(idToken);
  const oldUserId = await getMigrationBeforeUserId();
  if (!claims || !oldUserId) return;
  const newUserId = claims.knr ?? '';
  if (newUserId !== oldUserId) {
    remoteLogger.info(LogSource.APP_GENERAL, 'migrated-to-new-user', { oldUserId, newUserId });
  }
  remoteLogger.info(LogSource.APP_GENERAL, 'Auth migration completed');
  await deleteMigrationBeforeUserId();
}
