/*
 * Defines the analytics events for changing the local operator, including separate ones for zone
 * and season.
 */
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';

export const operatorChoiceEvents = createAnalyticsEvents(
  'CHANGE_LOCAL_OPERATOR_BUTTON',
  'LOCAL_OPERATOR_CHANGED',
  'LOCAL_OPERATOR_CHANGED_ZONE',
  'LOCAL_OPERATOR_CHANGED_SEASON',
);
