import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../../../platform/keyValueStore';

const KEY = 'LAST_USED_SEND_RECEIPT_EMAIL';

/** Where the last receipt from this phone was sent; empty when nobody knows. */
export const getLastUsedEmail = (): Promise<string> =>
  keyValueStore.getItem(KEY).then(
    (stored) => stored ?? '',
    () => '',
  );

export const saveLastUsedEmail = (email: string): Promise<void> =>
  keyValueStore.setItem(KEY, email).catch(doNothingAndReturnUndefined);

export const forgetLastUsedEmail = (): Promise<void> =>
  keyValueStore.removeItem(KEY).catch(doNothingAndReturnUndefined);
