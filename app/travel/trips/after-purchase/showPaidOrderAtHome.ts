import { forceReloadActiveTrips } from '../trips-state/activeTrips';
import { getRelatedIdsInTime } from './relatedIds';

/** What follows a payment when it turns out to have gone through while the traveller is elsewhere. Leads nowhere. */
export async function showPaidOrderAtHome(orderId: string): Promise<void> {
  forceReloadActiveTrips();
  await getRelatedIdsInTime(orderId);
}
