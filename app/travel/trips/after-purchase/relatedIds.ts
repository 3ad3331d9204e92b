import { inTime } from '../../../core/lifecycle/inTime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getRelatedIdsForBooking } from '../../orders/orderApi';
import type { GetRelatedIdsForBooking } from '../../orders/orderRecords';
import { rememberRelatedIds } from './awaitedTickets';

/** Milliseconds. A traveller who has paid doesn't wait longer than this for an answer that only helps the placeholder. */
const PATIENCE = 3000;

/** Asks what a paid order's ticket will be called. Nothing when that is lost; what is late still helps its placeholder. */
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
  return inTime(ask(), PATIENCE);
}
