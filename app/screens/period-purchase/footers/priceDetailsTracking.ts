/*
 * Describes where a price was shown and logs a press on it. Footers get the tracking object when
 * they are rendered, but the event is only sent when the price button is pressed.
 */
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';

const analyticsEvents = createAnalyticsEvents('PRICE_DETAILS_BUTTON_CLICKED');

/** The purchases that share a footer. */
export const PriceDetailsButtonOrigin = {
  MULTIMODAL: 'MULTIMODAL',
  SEASON_TICKET_TRAIN: 'SEASON_TICKET_TRAIN',
  SEASON_TICKET_TRAIN_SWEDEN: 'SEASON_TICKET_TRAIN_SWEDEN',
  SEASON_TICKET_LOCAL_OPERATOR: 'SEASON_TICKET_LOCAL_OPERATOR',
  SEASON_TICKET_BUS: 'SEASON_TICKET_BUS',
  ZONE_TICKET: 'ZONE_TICKET',
  EXTRA_ZONES: 'EXTRA_ZONES',
  FLEX_TICKET: 'FLEX_TICKET',
  UNKNOWN: 'UNKNOWN',
} as const;

/**
 * Shares its name with the object and is derived from its values, so a new origin is added in one
 * place.
 */
export type PriceDetailsButtonOrigin = (typeof PriceDetailsButtonOrigin)[keyof typeof PriceDetailsButtonOrigin];

export interface PriceDetailsTracking {
  origin: PriceDetailsButtonOrigin;
  /**
   * Is 'n/a' unless the caller gives a number.
   */
  legsCount: number | 'n/a';
}

export const getPriceDetailsButtonTrackingObject = (
  origin: PriceDetailsButtonOrigin,
  legsCount: PriceDetailsTracking['legsCount'] = 'n/a',
): PriceDetailsTracking => ({ origin, legsCount });

export const trackPriceDetailsButtonClicked = (payload: PriceDetailsTracking): void =>
  analyticsEvents.PRICE_DETAILS_BUTTON_CLICKED({ ...payload });
