import { keyValueStore } from '../../platform/keyValueStore';
import { ticketFiles } from '../../platform/userFiles';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

/**
 * Keys of the key-value store that belong to whoever is signed in. They stand here and not in their features, whose code
 * may not have run since the start. What is stored with its traveller's id, and read only for that one, may stay.
 */
export const TravellersKeys = {
  BookmarkedItinerary: '@bookmarkedItinerary:key',
  Passengers: 'PREVIOUS_PASSENGERS_STATE',
  ReceiptEmail: 'LAST_USED_SEND_RECEIPT_EMAIL',
  SeatReservations: 'LAST_SEAT_RESERVATIONS',
  SeenMessages: '@seenPushMessageIds:key',
  SeenMoengageMessages: 'SeenMoengagePushMessageIdsAtom',
  TaxiAddresses: '@RecentTaxiSearches:key',
} as const;

export type TravellersKeys = (typeof TravellersKeys)[keyof typeof TravellersKeys];

export function removeStoredOfTraveller(): void {
  ticketFiles.removeAllBut(null).catch(doNothingAndReturnUndefined);
  for (const key of Object.values(TravellersKeys)) keyValueStore.removeItem(key).catch(doNothingAndReturnUndefined);
}
