import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PriceConfiguration } from '../../../../travel/offers/SegmentOffers';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { isLoading } from '../../../../travel/orders/bookingState';
import type { BookedLeg, Journeys, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import type { SelectedAccommodationOption } from '../../../../travel/orders/orderApi';
import { canChooseAccommodation } from '../accommodations/canChooseAccommodation';
import { getSelectedOptions } from '../accommodations/getSelectedOptions';
import { useOptimisticChoice } from '../useOptimisticChoice';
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

/** The choice on a segment, and its changes, which are saved at once. */
export function useSegmentChanges({ singleJourney, itineraryOffer, currentSegmentIndex }: SegmentOfJourney): Changes {
  const { bookingState, changePriceConfiguration, changeAccommodation, updateLegAddons } = useBookingContext();
  const { pressed: lastPressed, press } = useOptimisticChoice<{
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
      if (!segment || !leg || !canChooseAccommodation(accommodation)) return undefined;
      const isHeld = leg.selectedAccommodation?.accommodationType === accommodation.accommodationType;
      // While another accommodation is still being saved, choosing this one again must undo that.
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

/** Changing an accommodation resets its details, so those that should stay must be sent again. */
function getHeldWishes({ selectedAccommodation: place }: BookedLeg): {
  options?: SelectedAccommodationOption[];
  compartments?: number | undefined;
} {
  if (!place) return {};
  return { options: getSelectedOptions(place), compartments: canCount(place) ? place.selectedQuantity : undefined };
}

const canCount = ({ limit }: AccommodationOnLeg): boolean => limit !== undefined && limit.maximum > limit.minimum;
