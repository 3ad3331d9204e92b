import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PriceConfiguration, SegmentOffers } from '../../../../travel/offers/SegmentOffers';
import type { BookingStateWithDetails } from '../../../../travel/orders/bookingState';
import type { Journeys, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';
import type { Priced } from './priceConfigurationPrices';

/** One segment of a booked journey, its offer, and functions to change it, which resolve with undefined on failure. */
export interface SegmentConfiguration {
  bookingState: BookingStateWithDetails;
  singleJourney: Journeys;
  itineraryOffer: ItineraryOffer;
  currentSegmentIndex: number;
  currentSegmentFromOffer: SegmentOffers;
  /** Undefined while the order holds a ticket that this segment no longer offers. */
  selectedPriceConfiguration: Priced | undefined;
  onUpdatePriceConfiguration: (priceConfiguration: PriceConfiguration) => Promise<unknown> | undefined;
  onUpdateAccommodation: (
    accommodation: AccommodationOnLeg,
    legIndex: number,
    selectedOptions?: SelectedAccommodationOption[],
    numberOfSleepingCompartments?: number,
  ) => Promise<unknown> | undefined;
  onUpdateLegAddons: (legIndex: number, addons: SelectedLegAddon[]) => Promise<unknown>;
  navigateToNextSegment: () => void;
}
