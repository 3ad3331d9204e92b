import { getRelatedIdsInTime } from './relatedIds';
import { reloadAfterPurchase } from './reloadAfterPurchase';

/** What follows a payment when it turns out to have gone through while the traveller is elsewhere. Leads nowhere. */
export async function showPaidOrderAtHome(orderId: string): Promise<void> {
  reloadAfterPurchase();
  await getRelatedIdsInTime(orderId);
}
