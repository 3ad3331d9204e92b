import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { AsyncStorageAction, logAsyncStorageError } from '../../../core/storage/keyValueStorage';
import { keyValueStore } from '../../../platform/keyValueStore';

const RecentJourneyWithPeriodTicketBusDecoder = JsonDecoder.object(
  { fromBusStopId: JsonDecoder.string, toBusStopId: JsonDecoder.string },
  'RecentJourneyWithPeriodTicketBusDecoder',
);

/** The last journey for which a ticket was used to reserve a spot. An empty string means no stop. */
export type RecentJourneyWithPeriodTicketBus = DecodedValue<typeof RecentJourneyWithPeriodTicketBusDecoder>;

const getKey = (ticketId: string) => `recent-journey-with-period-ticket-bus:${ticketId}`;

/** Resolves with undefined if it can't be read. */
export async function getRecentJourneyWithPeriodTicketBusAsyncStorage(
  ticketId: string,
): Promise<RecentJourneyWithPeriodTicketBus | undefined> {
  const key = getKey(ticketId);
  try {
    const stored = await keyValueStore.getItem(key);
    return stored === null
      ? undefined
      : await RecentJourneyWithPeriodTicketBusDecoder.decodeToPromise(JSON.parse(stored));
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, key, error);
    return undefined;
  }
}

export async function saveRecentJourneyWithPeriodTicketBusToAsyncStorage(
  ticketId: string,
  journey: RecentJourneyWithPeriodTicketBus,
): Promise<void> {
  const key = getKey(ticketId);
  try {
    await keyValueStore.setItem(key, JSON.stringify(journey));
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.SET, key, error);
  }
}
