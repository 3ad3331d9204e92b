import type { Moment } from 'moment-timezone';
import { lenientArray } from '../../../core/decoding/recovery';
import { getUserId } from '../../../core/session/userId';
import type { Trip } from '../trip';
import { TripDecoder } from '../tripDecoders';
import { createResponseTable } from './createResponseTable';

const table = createResponseTable<Trip>('trips', lenientArray(TripDecoder, 'StoredTripsDecoder'));

export const emptyTicketResponseDatabase = table.empty;
export const writeTripsToDatabase = table.write;
export const leaveOutOfStoredTrips = table.leaveOut;

export async function readTripsFromDatabase(userId: string): Promise<{ fetchedAt: Moment | null; trips: Trip[] }> {
  const { fetchedAt, list } = await table.read(userId);
  return { fetchedAt, trips: list };
}

/** The stored trips of the given user or the signed-in one. */
export const getActiveTripsFromCache = (userId = getUserId()) =>
  userId ? readTripsFromDatabase(userId) : Promise.resolve({ fetchedAt: null, trips: [] });

export const saveActiveTripsToCache = (trips: Trip[], userId: string): Promise<void> =>
  writeTripsToDatabase(trips, userId);
