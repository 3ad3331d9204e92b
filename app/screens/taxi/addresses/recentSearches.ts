import { lenientArray } from '../../../core/decoding/recovery';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type TaxiAddress, TaxiAddressDecoder } from '../../../travel/taxi/TaxiAddress';

const KEY = '@RecentTaxiSearches:key';
const StoredSearchesDecoder = lenientArray(TaxiAddressDecoder, 'StoredTaxiSearchesDecoder');

/** The newest first; none when they can't be read. */
export async function getRecentSearches(): Promise<TaxiAddress[]> {
  try {
    const stored = StoredSearchesDecoder.decode(JSON.parse((await keyValueStore.getItem(KEY)) ?? '[]'));
    return stored.isOk ? stored.value : [];
  } catch {
    return [];
  }
}

export const forgetRecentSearches = (): Promise<void> =>
  keyValueStore.removeItem(KEY).catch(doNothingAndReturnUndefined);

const getDoor = ({ street, houseNumber }: TaxiAddress) => street + houseNumber;

/** Puts both ends of an order in front. Never fails. */
export async function saveRecentSearches({
  pickUp,
  dropOff,
}: {
  pickUp: TaxiAddress;
  dropOff: TaxiAddress;
}): Promise<void> {
  const doors = [getDoor(pickUp), getDoor(dropOff)];
  const others = (await getRecentSearches()).filter((address) => !doors.includes(getDoor(address)));
  await keyValueStore.setItem(KEY, JSON.stringify([pickUp, dropOff, ...others])).catch(() => {});
}
