import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getUserId } from '../../../core/session/userId';
import { appStore } from '../../../core/state/appStore';
import { stringifyError } from '../../../core/texts/stringifyError';
import { fetchCancelledTrips } from '../../../travel/trips/api/fetchPastTrips';
import { removeActiveTrip } from '../../../travel/trips/trips-state/activeTrips';
import { reloadCancelledTrips } from '../../../travel/trips/trips-state/cancelledTrips';
import { isRefusal, refundOrder } from '../refunds/refundApi';
import type { RefundResult } from '../refunds/refundRecords';

export type Cancellation =
  /** The result is missing when only its answer was lost. */
  | { type: 'cancelled'; result?: RefundResult }
  /** The trip is as it was. */
  | { type: 'failed' }
  /** The request may have arrived, and nobody can be asked now. */
  | { type: 'unclear' };

export interface TripId {
  orderId: string;
  itineraryId: string;
}

/** A request that takes longer is taken to have lost its answer. */
const LONGEST_WAIT = 20_000;
const INTERVAL = 2500;
const TIMES_ASKED = 4;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

async function isCancelled({ orderId, itineraryId }: TripId): Promise<boolean> {
  if (!getUserId()) throw new Error('Nobody is signed in');
  const { trips } = await fetchCancelledTrips();
  return trips.some((trip) => trip.orderId === orderId && trip.itinerary?.id === itineraryId);
}

/** Finds out how a cancellation ended whose answer was no success. It may still be under way. */
async function findOut(trip: TripId, timesAsked: number): Promise<Cancellation> {
  try {
    for (let asked = 1; ; asked += 1) {
      if (await isCancelled(trip)) return { type: 'cancelled' };
      if (asked >= timesAsked) return { type: 'failed' };
      await wait(INTERVAL);
    }
  } catch {
    return { type: 'unclear' };
  }
}

async function requestCancellation(trip: TripId): Promise<Cancellation> {
  const isLate = wait(LONGEST_WAIT).then(() => {
    throw new Error('The refund takes too long');
  });
  try {
    return { type: 'cancelled', result: await Promise.race([refundOrder(trip.orderId, trip.itineraryId), isLate]) };
  } catch (error) {
    remoteLogger.error(LogSource.MULTIMODAL_TICKET, stringifyError(error as object));
    return findOut(trip, isRefusal(error) ? 1 : TIMES_ASKED);
  }
}

/**
 * While one is under way or has succeeded, every further call joins it. A cancelled trip leaves the traveller's lists,
 * whatever is on the screen by then.
 */
function joining(begin: (trip: TripId) => Promise<Cancellation>) {
  const known = new Map<string, Promise<Cancellation>>();
  return (trip: TripId): Promise<Cancellation> => {
    const key = `${trip.orderId} ${trip.itineraryId}`;
    const begun =
      known.get(key) ??
      begin(trip).then((ended) => {
        if (ended.type === 'cancelled') {
          removeActiveTrip(trip.orderId, trip.itineraryId);
          reloadCancelledTrips();
        } else {
          known.delete(key);
        }
        return ended;
      });
    known.set(key, begun);
    return begun;
  };
}

/** Looks again whether a trip was cancelled, without asking for it. */
export const settleCancellation = joining((trip) => findOut(trip, TIMES_ASKED));

function settleWhenOnline(trip: TripId): void {
  const stop = appStore.sub(hasUserInternetAtom, async () => {
    if (!appStore.get(hasUserInternetAtom)) return;
    const { type } = await settleCancellation(trip);
    if (type !== 'unclear') stop();
  });
}

/** Asks for the refund of a trip, once. */
export const cancelTrip = joining(async (trip) => {
  const ended = await requestCancellation(trip);
  if (ended.type === 'unclear') settleWhenOnline(trip);
  return ended;
});
