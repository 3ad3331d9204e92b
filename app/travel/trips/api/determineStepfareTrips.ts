import { inTime } from '../../../core/lifecycle/inTime';
import { getStepfareTrips } from '../../period-discounts/stepfareApi';
import { isTripSingleTicket } from '../itemKinds';
import type { Trip } from '../trip';

/** Milliseconds that tickets wait to be told apart. */
const PATIENCE = 1500;

/** Marks those trips that belong to a period, on the trips themselves. */
export async function determineStepfareTrips(items: Trip[]): Promise<Trip[]> {
  const trips = items.filter(isTripSingleTicket);
  const found = await inTime(getStepfareTrips(trips.map(({ orderId }) => orderId)), PATIENCE);
  const orderIds = new Set(found?.map(({ orderId }) => orderId));
  for (const trip of trips) if (orderIds.has(trip.orderId)) trip.isStepfare = true;
  return items;
}
