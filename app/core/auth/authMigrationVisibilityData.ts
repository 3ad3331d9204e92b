import { getValueFor, setValueFor } from '../storage/keyValueStorage';

const KEY = '@app:authMigrationVisibilityData';

/** When the traveller last postponed the request to create a new login. */
export interface AuthMigrationVisibilityData {
  /** ISO 8601. */
  putOffAt: string;
}

export const getAuthMigrationVisibilityData = async () =>
  (await getValueFor(KEY)) as Partial<AuthMigrationVisibilityData> | null;
export const setAuthMigrationVisibilityData = (data: AuthMigrationVisibilityData) => setValueFor(KEY, data);
