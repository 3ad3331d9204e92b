import { inTime } from '../../../core/lifecycle/inTime';
import { getStepfareTrips } from '../../period-discounts/stepfareApi';
import { isTripSingleTicket } from '../itemKinds';
import type { Trip } from '../trip';

/** Milliseconds that past tickets wait to be told apart. */
const PATIENCE = 1500;

/** Marks those trips that belong to a period, on the trips themselves. */
export async function markStepfareTrips(items: Trip[]): Promise<void> {
  const trips = items.filter(isTripSingleTicket);
  const found = await getStepfareTrips(trips.map(({ orderId }) => orderId));
  const orderIds = new Set(found.map(({ orderId }) => orderId));
  for (const trip of trips) if (orderIds.has(trip.orderId)) trip.isStepfare = true;
}

/** The same for pages that are drawn only once, so that they wait a moment for the marks. */
export async function determineStepfareTrips(items: Trip[]): Promise<Trip[]> {
  const marking = markStepfareTrips(items);
  if (items.some(isTripSingleTicket)) await inTime(marking, PATIENCE);
  return items;
}
