import { getValueFor, setValueFor } from '../storage/keyValueStorage';

const KEY = '@app:authMigrationVisibilityData';

/** What the question for a new login remembers. */
export interface AuthMigrationVisibilityData {
  /** ISO 8601. */
  putOffAt: string;
}

export const getAuthMigrationVisibilityData = async () =>
  (await getValueFor(KEY)) as Partial<AuthMigrationVisibilityData> | null;
export const setAuthMigrationVisibilityData = (data: AuthMigrationVisibilityData) => setValueFor(KEY, data);
