/*
 * Shows one ride with its booking message and its list of other departures. The outer component
 * reads the offer and hands only this leg's status to the memoised inner one, which draws the
 * card. From there, the setter for the journey goes on to the departure list, where another
 * departure can be chosen.
 */
import { memo } from 'react';
import { useTheme } from '../../../../design-system/OrbelProvider';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { BaseTravelDetailsLegCard } from '../../../../travel/leg-cards/BaseTravelDetailsLegCard';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { isPlannedCancelled } from '../../../../travel/legs/legPredicates';
import { type SegmentBookingStatus, SegmentBookingStatusType } from '../../../../travel/offers/SegmentBookingStatus';
import { ChangeDepartureList } from '../change-departure/ChangeDepartureList';
import type { SetItineraryState } from '../ItineraryDetailsState';
import { useLegBookability } from '../useLegBookability';
import { BookabilityMessage } from './BookabilityMessage';

interface TravelSuggestionDetailsLegCardProps {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  setItineraryState: SetItineraryState;
  navigateToMap: () => void;
}

/** One ride of a journey that isn't bought yet: whether it can be, and when else it goes. */
export function TravelSuggestionDetailsLegCard(props: TravelSuggestionDetailsLegCardProps) {
  // The hook must stay out here. Inside RideCard it would re-render the card on each change of the
  // offer data, whatever the memo says. As a prop, the status matters only when it is a different
  // object or goes to or from undefined.
  return <RideCard {...props} bookability={useLegBookability(props.itinerary.id, props.leg.id)} />;
}

/** Memoised, so that it doesn't re-render when prices are requested. */
const RideCard = memo(function RideCard({
  leg,
  itinerary,
  setItineraryState,
  navigateToMap,
  bookability,
}: TravelSuggestionDetailsLegCardProps & { bookability: SegmentBookingStatus | undefined }) {
  const { colors } = useTheme();
  // An unknown status counts as bookable, so the card isn't grey while the price is loading. The
  // message below does need a known status, and is also left out when isPlannedCancelled holds for
  // the leg.
  const isBookable = !bookability || bookability.type === SegmentBookingStatusType.BOOKABLE;
  return (
    <BaseTravelDetailsLegCard
      leg={leg}
      itinerary={itinerary}
      navigateToMap={navigateToMap}
      optionalCardBackground={isBookable ? undefined : colors.lightGrey}
      infoMessages={
        bookability && !isPlannedCancelled(bookability, leg) && <BookabilityMessage legBookability={bookability} />
      }
    >
      <ChangeDepartureList leg={leg} itinerary={itinerary} setItineraryState={setItineraryState} />
    </BaseTravelDetailsLegCard>
  );
});
