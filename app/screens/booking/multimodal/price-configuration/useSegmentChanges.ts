import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PriceConfiguration } from '../../../../travel/offers/SegmentOffers';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { isLoading } from '../../../../travel/orders/bookingState';
import type { BookedLeg, Journeys, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';
import { getSelectedOptions } from '../accommodations/getSelectedOptions';
import { isChangedByBooking } from '../accommodations/isChangedByBooking';
import { usePressedChoice } from '../usePressedChoice';
import { filterOutConfigurationsIfSelectionIsForced } from './priceConfigurationPrices';
import type { SegmentConfiguration } from './SegmentConfiguration';

type Changes = Pick<
  SegmentConfiguration,
  'selectedPriceConfiguration' | 'onUpdatePriceConfiguration' | 'onUpdateAccommodation' | 'onUpdateLegAddons'
>;

interface SegmentOfJourney {
  singleJourney: Journeys;
  itineraryOffer: ItineraryOffer;
  currentSegmentIndex: number;
}

/** What is chosen on a segment, and the changes of it. Each goes to the order at once. */
export function useSegmentChanges({ singleJourney, itineraryOffer, currentSegmentIndex }: SegmentOfJourney): Changes {
  const { bookingState, changePriceConfiguration, changeAccommodation, updateLegAddons } = useBookingContext();
  const { pressed: lastPressed, press } = usePressedChoice<{
    segmentId: string;
    priceConfiguration: PriceConfiguration;
  }>();
  const segment = singleJourney.segments[currentSegmentIndex];
  const pressed = lastPressed?.segmentId === segment?.id ? lastPressed?.priceConfiguration : undefined;
  const offer = itineraryOffer.segmentOffers[currentSegmentIndex];

  const getBooked = () => {
    if (!segment || !offer) return undefined;
    const { connectedSegmentOffers } = itineraryOffer;
    const groups = filterOutConfigurationsIfSelectionIsForced(
      offer.groups,
      connectedSegmentOffers,
      singleJourney,
      currentSegmentIndex,
    );
    const { priceConfiguration } = segment;
    const isForced = groups !== offer.groups;
    const isOffered = groups.some(({ priceConfigurationIds }) => priceConfigurationIds.includes(priceConfiguration.id));
    return isForced && !isOffered ? undefined : priceConfiguration;
  };

  return {
    selectedPriceConfiguration: pressed ?? getBooked(),
    onUpdatePriceConfiguration(priceConfiguration) {
      if (!segment || priceConfiguration.id === (pressed ?? segment.priceConfiguration).id) return undefined;
      const change = changePriceConfiguration(segment.id, priceConfiguration);
      void press({ segmentId: segment.id, priceConfiguration }, change);
      return change;
    },
    onUpdateAccommodation(accommodation, legIndex, selectedOptions, numberOfSleepingCompartments) {
      const leg = segment?.legs[legIndex];
      if (!segment || !leg || !isChangedByBooking(accommodation)) return undefined;
      const isHeld = leg.selectedAccommodation?.accommodationType === accommodation.accommodationType;
      // While another place is on its way to the order, this one takes it back.
      const isThere = isHeld && !isLoading(bookingState);
      if (isThere && !selectedOptions?.length && numberOfSleepingCompartments === undefined) return undefined;
      const kept = isHeld ? getHeldWishes(leg) : {};
      return changeAccommodation(
        segment.id,
        leg.originalLeg.id,
        accommodation.accommodationType,
        selectedOptions ?? kept.options,
        numberOfSleepingCompartments ?? kept.compartments,
      );
    },
    onUpdateLegAddons: async (legIndex: number, addons: SelectedLegAddon[]) => {
      const leg = segment?.legs[legIndex];
      return segment && leg ? updateLegAddons(segment.id, leg.originalLeg.id, addons) : undefined;
    },
  };
}

/** Each change of a place replaces all that was said about it: what stays must be said again. */
function getHeldWishes({ selectedAccommodation: place }: BookedLeg): {
  options?: SelectedAccommodationOption[];
  compartments?: number | undefined;
} {
  if (!place) return {};
  return { options: getSelectedOptions(place), compartments: canCount(place) ? place.selectedQuantity : undefined };
}

const canCount = ({ limit }: AccommodationOnLeg): boolean => limit !== undefined && limit.maximum > limit.minimum;
