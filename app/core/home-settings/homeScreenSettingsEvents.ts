import { createAnalyticsEvents } from '../analytics/createAnalyticsEvents';

export const homeScreenSettingsEvents = createAnalyticsEvents(
  'HBO_SETTINGS_CHANGED',
  'HBO_SETTINGS_HIDE_LOYALTY_CONTENT',
  'HBO_SETTINGS_HIDE_LOYALTY_ENTRANCE',
  'HBO_SETTINGS_SAVED',
  'HBO_SETTINGS_SHOW_LOYALTY_CONTENT',
  'HBO_SETTINGS_SHOW_LOYALTY_ENTRANCE',
);
