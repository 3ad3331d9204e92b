import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { getStepfareTrips } from '../../period-discounts/stepfareApi';
import { isTripSingleTicket } from '../itemKinds';
import type { Trip } from '../trip';

/** Milliseconds that the list of past tickets waits for these marks. */
const PATIENCE = 1500;

/** Sets `isStepfare` on the given trips that belong to a discount period. */
export async function markStepfareTrips(items: Trip[]): Promise<void> {
  const trips = items.filter(isTripSingleTicket);
  const found = await getStepfareTrips(trips.map(({ orderId }) => orderId));
  const orderIds = new Set(found.map(({ orderId }) => orderId));
  for (const trip of trips) if (orderIds.has(trip.orderId)) trip.isStepfare = true;
}

/** For lists that don't re-render when the marks change: waits a moment for them. */
export async function determineStepfareTrips(items: Trip[]): Promise<Trip[]> {
  const marking = markStepfareTrips(items);
  if (items.some(isTripSingleTicket)) await waitAtMost(marking, PATIENCE);
  return items;
}
