import type { PublicTransportLeg } from '../../../../core/travel/Leg';
import { isPlannedCancelled } from '../../../../core/travel/legPredicates';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { SegmentBookingStatusType } from '../../../booking/offers/SegmentBookingStatus';
import { useLegBookability } from '../../../booking/offers/useLegBookability';
import { BaseTravelDetailsLegCard } from '../../../trip/leg-cards/BaseTravelDetailsLegCard';
import type { ItineraryV2 } from '../../api/itineraryV2';
import { ChangeDepartureList } from '../change-departure/ChangeDepartureList';
import type { SetItineraryState } from '../ItineraryDetailsState';
import { BookabilityMessage } from './BookabilityMessage';

interface TravelSuggestionDetailsLegCardProps {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  setItineraryState: SetItineraryState;
}

/** One ride of a journey that isn't bought yet: whether it can be, and when else it goes. */
export function TravelSuggestionDetailsLegCard({
  leg,
  itinerary,
  setItineraryState,
}: TravelSuggestionDetailsLegCardProps) {
  const { colors } = useTheme();
  const bookability = useLegBookability(itinerary.id, leg.id);
  const isBookable = !bookability || bookability.type === SegmentBookingStatusType.BOOKABLE;
  return (
    <BaseTravelDetailsLegCard
      leg={leg}
      optionalCardBackground={isBookable ? undefined : colors.lightGrey}
      infoMessages={
        bookability && !isPlannedCancelled(bookability, leg) && <BookabilityMessage legBookability={bookability} />
      }
    >
      <ChangeDepartureList leg={leg} itinerary={itinerary} setItineraryState={setItineraryState} />
    </BaseTravelDetailsLegCard>
  );
}
