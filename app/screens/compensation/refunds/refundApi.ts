import { baseFetchGet, baseFetchPost } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { buildSettings } from '../../../platform/buildSettings';
import { type RefundOptions, RefundOptionsDecoder, type RefundResult, RefundResultDecoder } from './refundRecords';

const ticketService = `${buildSettings.BASE_URL}/ticket`;

const addItinerary = (url: string, itineraryId: string | undefined) =>
  itineraryId ? urlPath`${url}?itineraryId=${itineraryId}` : url;

/** The refund for one trip of an order or, without an itinerary, for all of it. */
export const getRefundOptionsForOrder = (
  userId: string,
  orderId: string,
  itineraryId?: string,
): Promise<RefundOptions> =>
  baseFetchGet(
    addItinerary(urlPath`${ticketService}/v2/users/${userId}/orders/${orderId}/refund-options`, itineraryId),
    RefundOptionsDecoder,
  );

/** Cancels and refunds one trip of an order or, without an itinerary, all of it. */
export async function refundOrder(orderId: string, itineraryId?: string): Promise<RefundResult> {
  const userId = appStore.get(userIdAtom);
  if (!userId) throw new Error('Nobody is signed in');
  const url = urlPath`${ticketService}/v2/users/${userId}/orders/${orderId}/refund`;
  return baseFetchPost(addItinerary(url, itineraryId), undefined, RefundResultDecoder);
}
