import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { TravellersKeys } from '../../../../core/storage/travellersKeys';
import { keyValueStore } from '../../../../platform/keyValueStore';

/** The address that last received a receipt from this phone; empty if unknown. */
export const getLastUsedEmail = (): Promise<string> =>
  keyValueStore.getItem(TravellersKeys.ReceiptEmail).then(
    (stored) => stored ?? '',
    () => '',
  );

export const saveLastUsedEmail = (email: string): Promise<void> =>
  keyValueStore.setItem(TravellersKeys.ReceiptEmail, email).catch(doNothingAndReturnUndefined);
