import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getRelatedIdsForBooking } from '../../orders/orderApi';
import type { GetRelatedIdsForBooking } from '../../orders/orderRecords';
import { rememberRelatedIds } from './awaitedTickets';

/** Milliseconds. The traveller has just paid and shouldn't wait longer for ids that only the placeholder needs. */
const PATIENCE = 3000;

/**
 * Loads the ids by which a paid order's ticket is recognised. Undefined if that fails or is late; late ids are still
 * stored.
 */
export async function getRelatedIdsInTime(
  orderId: string,
  source: LogSource = LogSource.APP_GENERAL,
  failure = 'performAfterPaymentTasks failed',
): Promise<GetRelatedIdsForBooking | undefined> {
  const ask = async () => {
    try {
      const ids = await getRelatedIdsForBooking(orderId);
      rememberRelatedIds(orderId, ids);
      return ids;
    } catch (error) {
      remoteLogger.error(source, failure, error);
    }
  };
  return waitAtMost(ask(), PATIENCE);
}
