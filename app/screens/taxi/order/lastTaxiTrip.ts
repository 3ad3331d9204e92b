/*
 * Remembers in the phone's key-value store when the last taxi was to pick the traveller up, and
 * tells whether that was recent enough to ask for a rating. All functions share one key, so a new
 * trip replaces the one before. Storage errors are logged and not thrown: a caller that awaits a
 * write doesn't learn that it failed, and a failed read looks like no trip.
 */
import moment, { type Moment } from 'moment-timezone';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { keyValueStore } from '../../../platform/keyValueStore';
import { taxiRules } from '../taxiRules';

/** Storage key for the pickup time of the traveller's last taxi. For some days after it, the app asks for a rating. */
export const TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP = 'timestampForUsersLastTaxiTrip';

export async function storeTimestampOfLastTrip(pickupTime: Moment): Promise<void> {
  try {
    await keyValueStore.setItem(TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP, pickupTime.format());
  } catch (error) {
    remoteLogger.error(LogSource.TAXI, 'Could not store timestamp in Async Storage', error);
  }
}

export async function deleteTimestampOfLastTrip(): Promise<void> {
  try {
    await keyValueStore.removeItem(TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP);
  } catch (error) {
    remoteLogger.error(LogSource.TAXI, 'Could not delete timestamp from Async Storage', error);
  }
}

export async function getTimestampForUsersLastTaxiTrip(): Promise<Moment | undefined> {
  try {
    // The explicit format makes null, undefined and text that isn't an ISO date invalid. Without
    // it, moment(undefined) would be the current time and count as a trip.
    const stored = moment(await keyValueStore.getItem(TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP), moment.ISO_8601);
    return stored.isValid() ? stored : undefined;
  } catch (error) {
    remoteLogger.error(LogSource.TAXI, 'Could not get last taxitrip timestamp from AsyncStorage', error);
    return undefined;
  }
}

/**
 * A pickup time in the future also counts as recent, because only the lower limit is checked. No
 * stored time gives false.
 */
export const hasRecentTaxiTrip = async (): Promise<boolean> =>
  (await getTimestampForUsersLastTaxiTrip())?.isAfter(moment().subtract(taxiRules.daysToRate, 'days')) ?? false;
