import { getValueFor, setValueFor } from '../storage/keyValueStorage';

const KEY = '@app:authMigrationVisibilityData';

/** When the traveller last postponed the request to create a new login. */
export interface AuthMigrationVisibilityData {
  /** ISO 8601. */
  putOffAt: string;
}

/** Since the app started: the phone may be unable to store it. */
let latest: AuthMigrationVisibilityData | undefined;

export const getAuthMigrationVisibilityData = async () =>
  latest ?? ((await getValueFor(KEY)) as Partial<AuthMigrationVisibilityData> | null);

export function setAuthMigrationVisibilityData(data: AuthMigrationVisibilityData): Promise<void> {
  latest = data;
  return setValueFor(KEY, data);
}
