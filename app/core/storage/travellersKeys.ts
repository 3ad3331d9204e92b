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

/** Under which it waits for a traveller whose login ended by itself. */
const getWaitingKey = (key: TravellersKeys, userId: string) => `${key} of ${userId}`;

export const removeTicketDocuments = (): void => void ticketFiles.removeAllBut(null).catch(doNothingAndReturnUndefined);

/**
 * What belongs to `awaited` is out of sight of everybody else, until they are back. Their tickets' documents stay: one may just
 * be shown to an inspector.
 */
export function removeStoredOfTraveller(awaited: string | null = null): void {
  if (!awaited) removeTicketDocuments();
  for (const key of Object.values(TravellersKeys)) {
    if (awaited) move(key, getWaitingKey(key, awaited)).catch(doNothingAndReturnUndefined);
    else keyValueStore.removeItem(key).catch(doNothingAndReturnUndefined);
  }
}

/** What has been stored since, while nobody was signed in, is newer, and stays. */
export async function bringBackStored(userId: string): Promise<void> {
  const bringBack = async (key: TravellersKeys) => {
    const waitingKey = getWaitingKey(key, userId);
    if ((await keyValueStore.getItem(key)) === null) await move(waitingKey, key);
    else await keyValueStore.removeItem(waitingKey);
  };
  await Promise.allSettled(Object.values(TravellersKeys).map(bringBack));
}

async function move(from: string, to: string): Promise<void> {
  const value = await keyValueStore.getItem(from);
  if (value === null) return;
  await keyValueStore.setItem(to, value);
  // Something else may stand there by now.
  if ((await keyValueStore.getItem(from)) === value) await keyValueStore.removeItem(from);
}
