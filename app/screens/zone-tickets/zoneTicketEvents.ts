import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';

export const zoneTicketEvents = createAnalyticsEvents('TO_PAYMENT_BUTTON');

/** What the shared parts of the purchase call it in their events. */
export const ZONE_TICKET_ORIGIN = 'zone-ticket';
