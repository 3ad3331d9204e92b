import { keyValueStore } from '../../platform/keyValueStore';
import { ticketFiles } from '../../platform/userFiles';
import { doNothingAndReturnUndefined } from './doNothingAndReturnUndefined';

/**
 * Storage keys that belong to the signed-in traveller. Listed here because a feature's code may not have run since
 * start-up. Data that is stored with its owner's id, and only read for them, needn't be listed.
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

/** Where a value is kept while its traveller's login has ended by itself. */
const getWaitingKey = (key: TravellersKeys, userId: string) => `${key} of ${userId}`;

export const removeTicketDocuments = (): void => void ticketFiles.removeAllBut(null).catch(doNothingAndReturnUndefined);

/**
 * Removes the traveller's stored data. If their login ended by itself, pass their id as `awaited`: the data is then
 * hidden until they return, and their tickets' documents stay, since an inspector may be looking at one.
 */
export function removeTravellerData(awaited: string | null = null): void {
  if (!awaited) removeTicketDocuments();
  for (const key of Object.values(TravellersKeys)) {
    if (awaited) move(key, getWaitingKey(key, awaited)).catch(doNothingAndReturnUndefined);
    else keyValueStore.removeItem(key).catch(doNothingAndReturnUndefined);
  }
}

/** Restores a returning traveller's data, except where something newer was stored while nobody was signed in. */
export async function restoreTravellerData(userId: string): Promise<void> {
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
  // A new value may have been stored here meanwhile.
  if ((await keyValueStore.getItem(from)) === value) await keyValueStore.removeItem(from);
}
