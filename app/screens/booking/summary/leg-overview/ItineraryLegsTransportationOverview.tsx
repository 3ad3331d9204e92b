import { ScrollView } from 'react-native';
import { Box } from '../../../../design-system/Box';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { LegOverviewItemWithArrow } from './LegOverviewListItem';
import { SegmentLegsOverview } from './SegmentLegsOverview';

export interface LegsOverviewProps {
  legs: readonly OriginalLeg[];
  /** Shows a timeline of all segments. `legs` must be one of these arrays and is highlighted. */
  legsPerSegments?: readonly (readonly OriginalLeg[])[] | undefined;
  /** Starts at 1. Highlights this leg in each segment instead of a whole segment. */
  currentLegIndex?: number | undefined;
  horizontalMargin?: number | undefined;
}

/** The rides of a booking side by side. */
export function ItineraryLegsTransportationOverview({
  legs,
  legsPerSegments,
  currentLegIndex,
  horizontalMargin = 0,
}: LegsOverviewProps) {
  if (!legsPerSegments) {
    return (
      <Box flexDirection="row" alignItems="center">
        {legs.map((leg, index) => (
          <LegOverviewItemWithArrow key={leg.id} leg={leg} index={index} numerOfLegs={legs.length} />
        ))}
      </Box>
    );
  }
  const lastSegment = legsPerSegments.length - 1;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      aria-hidden
      style={{ marginHorizontal: -horizontalMargin }}
    >
      {legsPerSegments.flatMap((segment, segmentIndex) =>
        segment.map((leg, legIndex) => (
          <SegmentLegsOverview
            // biome-ignore lint/suspicious/noArrayIndexKey: a return trip can hold the same leg twice
            key={`${segmentIndex}:${legIndex}`}
            leg={leg}
            legIndex={legIndex}
            numberOfLegs={segment.length}
            {...(currentLegIndex
              ? { numberOfSegments: segment.length, currentIndex: legIndex, activeIndex: currentLegIndex - 1 }
              : {
                  numberOfSegments: legsPerSegments.length,
                  currentIndex: segmentIndex,
                  activeIndex: legsPerSegments.indexOf(legs),
                })}
            style={{
              marginLeft: segmentIndex === 0 ? horizontalMargin : 0,
              marginRight: segmentIndex === lastSegment ? horizontalMargin : 0,
            }}
          />
        )),
      )}
    </ScrollView>
  );
}
