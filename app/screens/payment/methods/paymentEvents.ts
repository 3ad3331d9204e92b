import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';

export const paymentEvents = createAnalyticsEvents(
  'EDIT_PAYMENT_BUTTON',
  'SAVE_NEW_CARD_CHECKBOX',
  'PAYMENT_METHOD_SELECTED',
  'PAYMENT_DRAWER_CONDITIONS_CLICK',
  'TOGGLE_GIFT_CARD_CHECBOX',
  'ADD_GIFT_CARD_BUTTON',
);
