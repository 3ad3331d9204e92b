import { lenientArray } from '../../../core/decoding/recovery';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type TaxiAddress, TaxiAddressDecoder } from '../../../travel/taxi/TaxiAddress';

const StoredSearchesDecoder = lenientArray(TaxiAddressDecoder, 'StoredTaxiSearchesDecoder');

/** Rejects if the stored addresses can't be read, so that a new list doesn't overwrite them. */
async function read(): Promise<TaxiAddress[]> {
  const text = await keyValueStore.getItem(TravellersKeys.TaxiAddresses);
  try {
    const stored = StoredSearchesDecoder.decode(JSON.parse(text ?? '[]'));
    return stored.isOk ? stored.value : [];
  } catch {
    return [];
  }
}

/** Newest first. Empty if they can't be read. */
export const getRecentSearches = (): Promise<TaxiAddress[]> => read().catch(() => []);

const getDoor = ({ street, houseNumber }: TaxiAddress) => street + houseNumber;

/** Adds both addresses of an order at the top. Never rejects. */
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
    // A failure here must not stop the order.
  }
}
