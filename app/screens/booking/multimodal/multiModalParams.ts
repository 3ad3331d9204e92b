import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';

export interface OrderSummaryParams {
  /** Of what is bought, the way out first: in the order of the booked journeys. */
  itineraryOffers: ItineraryOffer[];
}

export interface PriceConfigurationParams extends OrderSummaryParams {
  journeyIndex: number;
  initialSegmentIndex: number;
}
