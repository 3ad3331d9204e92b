import { Box } from '../../../../design-system/Box';
import { TicketOutline24Icon } from '../../../../design-system/icons';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { getLadderfareEligibility } from '../../ladderfare/ladderfareEligibility';
import { bookingStackTexts } from '../bookingStackTexts';
import { getSelectedGroupNameForSegment, showGroupWarning } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { Group } from './Group';
import { JourneyOptions } from './JourneyOptions';
import { RoundTripBanner } from './RoundTripBanner';

interface GroupsForItineraryOfferProps {
  offer: ItineraryOffer;
  isRoundTrip: boolean;
  isOutboundOffer: boolean;
  /** Empty when all segments are collapsed. */
  expandedSegmentId: string;
  setExpandedSegmentId: (segmentId: string) => void;
}

/** The ticket types of one direction, stretch by stretch. */
export function GroupsForItineraryOffer({
  offer: { segmentOffers },
  isRoundTrip,
  isOutboundOffer,
  expandedSegmentId,
  setExpandedSegmentId,
}: GroupsForItineraryOfferProps) {
  const { groupStates } = useGroupState();
  return (
    <Box>
      {isRoundTrip && (
        <RoundTripBanner
          isOutboundOffer={isOutboundOffer}
          isExpanded={segmentOffers.some(({ id }) => id === expandedSegmentId)}
        />
      )}
      {segmentOffers.map((segmentOffer, index) => {
        const { id, groups, segmentMetadata } = segmentOffer;
        if (!segmentMetadata) return null;
        return (
          <JourneyOptions
            key={id}
            id={id}
            expandedId={expandedSegmentId}
            setExpandedId={setExpandedSegmentId}
            fromText={segmentMetadata.from}
            toText={segmentMetadata.to}
            isRoundTrip={isRoundTrip}
            isOutboundOffer={isOutboundOffer}
            hasMultiple={segmentOffers.length > 1}
            isLast={index === segmentOffers.length - 1}
            selectedChoice={getSelectedGroupNameForSegment(groupStates, id)}
            showWarning={showGroupWarning(groupStates, id)}
            warningText={bookingStackTexts('choose_a_group_error')}
            lineTagIcon={<TicketOutline24Icon color="darkGrey" />}
          >
            <Box gap={3} paddingHorizontal={3} paddingTop={1} paddingBottom={4} accessibilityRole="radiogroup">
              {groups.map((group) => (
                <Group
                  key={group.name}
                  group={group}
                  segmentId={id}
                  ladderfareEligibility={getLadderfareEligibility(group, segmentOffer)}
                />
              ))}
            </Box>
          </JourneyOptions>
        );
      })}
    </Box>
  );
}
