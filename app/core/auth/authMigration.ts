import { keyValueStore } from '../../platform/keyValueStore';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { getValueFor, setValueFor } from '../storage/keyValueStorage';
import { parseJwt } from './parseJwt';

const BEFORE_USER_ID = '@app:authMigrationBeforeUserId';

/** The id that the user had before the accounts moved to the identity provider. */
const getMigrationBeforeUserId = () => getValueFor(BEFORE_USER_ID);
export const setMigrationBeforeUserId = (userId: string) => setValueFor(BEFORE_USER_ID, userId);
const deleteMigrationBeforeUserId = () => keyValueStore.removeItem(BEFORE_USER_ID).catch(doNothingAndReturnUndefined);

/** At the first sign-in after the accounts moved: logs whether the user's id changed, then forgets the old one. */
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
