import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';

export const passengerSelectorEvents = createAnalyticsEvents(
  'PASSENGER_SELECTOR_FAVORITE_ADDED',
  'PASSENGER_SELECTOR_PERSONNEL_ADDED',
);
