import { createAnalyticsEvents } from './createAnalyticsEvents';

/** Analytics events of the navigation shell and the shared headers. */
export const analyticsEvents = createAnalyticsEvents(
  'HBO_HOME_SCREEN_CLICKED',
  'SEARCH_AND_BUY_TAB_PRESSED',
  'BACK_BUTTON',
  'CLOSE_BUTTON',
);
