import { lenientArray } from '../../../core/decoding/recovery';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type TaxiAddress, TaxiAddressDecoder } from '../../../travel/taxi/TaxiAddress';

const StoredSearchesDecoder = lenientArray(TaxiAddressDecoder, 'StoredTaxiSearchesDecoder');

/** Rejects when they can't be read: no list without them may take their place then. */
async function read(): Promise<TaxiAddress[]> {
  const text = await keyValueStore.getItem(TravellersKeys.TaxiAddresses);
  try {
    const stored = StoredSearchesDecoder.decode(JSON.parse(text ?? '[]'));
    return stored.isOk ? stored.value : [];
  } catch {
    return [];
  }
}

/** The newest first; none when they can't be read. */
export const getRecentSearches = (): Promise<TaxiAddress[]> => read().catch(() => []);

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
  try {
    const others = (await read()).filter((address) => !doors.includes(getDoor(address)));
    await keyValueStore.setItem(TravellersKeys.TaxiAddresses, JSON.stringify([pickUp, dropOff, ...others]));
  } catch {
    // The order itself is what counts.
  }
}
