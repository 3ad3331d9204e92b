import { getRelatedIdsInTime } from './relatedIds';
import { reloadAfterPurchase } from './reloadAfterPurchase';

/** Follows a payment that succeeded while the traveller was elsewhere. Doesn't navigate. */
export async function showPaidOrderAtHome(orderId: string): Promise<void> {
  reloadAfterPurchase();
  await getRelatedIdsInTime(orderId);
}
