import { LogSource } from '../../../core/logging/LogSource';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fetchActiveTrips } from '../../../travel/trips/api/fetchActiveTrips';
import { fetchCancelledTrips } from '../../../travel/trips/api/fetchPastTrips';
import { type CancellationOutcome, createCancellation } from '../../../travel/trips/cancellation/createCancellation';
import type { Trip } from '../../../travel/trips/trip';
import { removeActiveTrip } from '../../../travel/trips/trips-state/activeTrips';
import { reloadCancelledTrips } from '../../../travel/trips/trips-state/cancelledTrips';
import { refundOrder } from '../refunds/refundApi';
import type { RefundResult } from '../refunds/refundRecords';

export type Cancellation = CancellationOutcome<RefundResult>;

/** Without an itinerary, it means all trips of the order. */
export interface TripId {
  orderId: string;
  itineraryId?: string | undefined;
}

async function isTripCancelled({ orderId, itineraryId }: TripId): Promise<boolean> {
  if (!appStore.get(userIdAtom)) throw new Error('Nobody is signed in');
  const { trips } = await fetchCancelledTrips();
  if (itineraryId) return trips.some((trip) => trip.orderId === orderId && trip.itinerary?.id === itineraryId);
  const isOfOrder = (trip: Trip) => trip.orderId === orderId;
  if (!trips.some(isOfOrder)) return false;
  // Other trips of the order may still be active.
  const active = await fetchActiveTrips();
  return !active.trips.some(isOfOrder) && !active.undecodedOrders?.includes(orderId);
}

function takeAway({ orderId, itineraryId }: TripId): void {
  removeActiveTrip(orderId, itineraryId);
  reloadCancelledTrips();
}

/** The trip may have been cancelled on another phone. If so, it is removed here too. */
export async function removeIfCancelled(id: TripId): Promise<boolean> {
  const isCancelled = await isTripCancelled(id);
  if (isCancelled) takeAway(id);
  return isCancelled;
}

export const { cancel: cancelTrip, checkAgain: checkCancellation } = createCancellation({
  getKey: ({ orderId, itineraryId }: TripId) => `${orderId} ${itineraryId}`,
  getLogSource: ({ itineraryId }) => (itineraryId ? LogSource.MULTIMODAL_TICKET : LogSource.TICKETS),
  request: ({ orderId, itineraryId }) => refundOrder(orderId, itineraryId),
  isCancelled: isTripCancelled,
  onCancelled: takeAway,
});
