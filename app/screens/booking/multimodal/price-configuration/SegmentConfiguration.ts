import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PriceConfiguration, SegmentOffers } from '../../../../travel/offers/SegmentOffers';
import type { BookingStateWithDetails } from '../../../../travel/orders/bookingState';
import type { Journeys, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';
import type { Priced } from './priceConfigurationPrices';

/** One segment of a booked journey with its offer, and what changes it. Each change resolves with nothing when it fails. */
export interface SegmentConfiguration {
  bookingState: BookingStateWithDetails;
  singleJourney: Journeys;
  itineraryOffer: ItineraryOffer;
  currentSegmentIndex: number;
  currentSegmentFromOffer: SegmentOffers;
  /** Nothing while the order holds a ticket that the segment doesn't offer any more. */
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
