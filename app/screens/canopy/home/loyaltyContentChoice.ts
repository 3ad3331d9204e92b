import { getValueFor, setValueFor } from '../../../core/storage/keyValueStorage';

const KEY = '@hasLoyaltyContent:key';

/** Whether the traveller wants downloads on the home screen; null if not yet asked. */
export async function getHasLoyaltyContent(): Promise<boolean | null> {
  const stored = await getValueFor(KEY);
  return typeof stored === 'boolean' ? stored : null;
}

/** Null makes the app ask again. */
export const setHasLoyaltyContent = (isWanted: boolean | null): Promise<void> => setValueFor(KEY, isWanted);
