import { Box } from '../../../../design-system/Box';
import { LineTagIcon } from '../../../../design-system/LineTagIcon';
import { getVariant } from '../../../../travel/legs/getVariant';
import type { LegInGroup } from '../../../../travel/offers/LegInGroup';
import { bookingStackTexts } from '../bookingStackTexts';
import { getSelectedAccommodationNameForLeg, showAccommodationWarning } from '../state/accommodationQueries';
import { useAccommodationState } from '../state/accommodationState';
import { JourneyOptions } from '../ticket-type/JourneyOptions';
import { RoundTripBanner } from '../ticket-type/RoundTripBanner';
import { AccommodationsOfLeg } from './AccommodationsOfLeg';

interface AccommodationsForSelectedGroupsProps {
  /** The legs of one offer. */
  legs: LegInGroup[];
  isRoundTrip: boolean;
  isOutboundOffer: boolean;
  /** Empty when all legs are collapsed. */
  expandedLegId: string;
  setExpandedLegId: (legId: string) => void;
}

export function AccommodationsForSelectedGroups({
  legs,
  isRoundTrip,
  isOutboundOffer,
  expandedLegId,
  setExpandedLegId,
}: AccommodationsForSelectedGroupsProps) {
  const { accommodationStates } = useAccommodationState();
  return (
    <Box>
      {isRoundTrip && (
        <RoundTripBanner
          isOutboundOffer={isOutboundOffer}
          isExpanded={legs.some(({ legId }) => legId === expandedLegId)}
        />
      )}
      {legs.map((leg, index) => {
        const { legId, legMetadata } = leg;
        const selectedChoice = getSelectedAccommodationNameForLeg(accommodationStates, leg);
        return (
          <JourneyOptions
            key={legId}
            id={legId}
            expandedId={expandedLegId}
            setExpandedId={setExpandedLegId}
            fromText={legMetadata.from}
            toText={legMetadata.to}
            isRoundTrip={isRoundTrip}
            isOutboundOffer={isOutboundOffer}
            hasMultiple={legs.length > 1}
            isLast={index === legs.length - 1}
            selectedChoice={selectedChoice}
            showWarning={showAccommodationWarning(accommodationStates, legId)}
            warningText={bookingStackTexts(
              selectedChoice ? 'complete_accommodation_error' : 'choose_an_accommodation_error',
            )}
            lineTagIcon={
              <LineTagIcon
                variant={getVariant(legMetadata.mode)}
                size="md"
                style={{ backgroundColor: legMetadata.line.colour, borderRadius: 9, borderWidth: 3 }}
              />
            }
          >
            <AccommodationsOfLeg leg={leg} />
          </JourneyOptions>
        );
      })}
    </Box>
  );
}
