/*
 * Sends one analytics event when the operator id of every leg that getPublicTransportLeg returns
 * for the first journey contains one of the local codes. An order without journeys sends nothing.
 */
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getPublicTransportLeg } from '../../../travel/orders/segments';

const analyticsEvents = createAnalyticsEvents('MM_ZONE_TICKET_SELECTED');

const LOCAL_OPERATORS = ['RUT', 'KOL', 'SKY', 'BRA', 'VOT', 'VKT', 'OST'];

/** Counts the orders whose first journey runs with local operators only. */
export function trackIfZoneTicketOrder({ journeys: [first] }: Pick<BookingDetails, 'journeys'>): void {
  if (!first) return;
  const isLocal = getPublicTransportLeg(first.originalItinerary).every(({ operator }) =>
    LOCAL_OPERATORS.some((code) => operator.id?.includes(code)),
  );
  if (isLocal) analyticsEvents.MM_ZONE_TICKET_SELECTED();
}
