import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { TravellersKeys } from '../../../../core/storage/travellersKeys';
import { keyValueStore } from '../../../../platform/keyValueStore';

/** Where the last receipt from this phone was sent; empty when nobody knows. */
export const getLastUsedEmail = (): Promise<string> =>
  keyValueStore.getItem(TravellersKeys.ReceiptEmail).then(
    (stored) => stored ?? '',
    () => '',
  );

export const saveLastUsedEmail = (email: string): Promise<void> =>
  keyValueStore.setItem(TravellersKeys.ReceiptEmail, email).catch(doNothingAndReturnUndefined);
