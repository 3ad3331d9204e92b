import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';

export interface OrderSummaryParams {
  /** The offers being bought, outbound first, in the order of the booked journeys. */
  itineraryOffers: ItineraryOffer[];
}

export interface PriceConfigurationParams extends OrderSummaryParams {
  journeyIndex: number;
  initialSegmentIndex: number;
}
