import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';

export const zoneTicketEvents = createAnalyticsEvents('TO_PAYMENT_BUTTON');

/** The name of this purchase in the analytics events of shared components. */
export const ZONE_TICKET_ORIGIN = 'zone-ticket';
