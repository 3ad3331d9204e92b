import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '../../components/SIZES';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { Box } from '../../design-system/Box';
import { useHasLargeText } from '../../design-system/base/useTextGrowth';
import { Text } from '../../design-system/Text';
import type { Leg } from '../legs/Leg';
import { getDurationString } from './formatting/itineraryTimes';
import { type ItineraryV2, isBikeSuggestion, isWalkSuggestion } from './itineraryV2';
import { ItineraryLegsOverviewTouchable } from './leg-overview/ItineraryLegsOverviewTouchable';

const analyticsEvents = createAnalyticsEvents('TPID_HEADER_LINE_CHIP_PRESS');

interface ItineraryDetailsHeaderProps {
  itinerary: ItineraryV2;
  onLegSelected: (leg: Leg) => void;
  style?: StyleProp<ViewStyle>;
}

/** The journey's lines at a glance and how long it takes. */
export function ItineraryDetailsHeader({ itinerary, onLegSelected, style }: ItineraryDetailsHeaderProps) {
  if (isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary)) return null;
  const selectLeg = (leg: Leg) => {
    onLegSelected(leg);
    analyticsEvents.TPID_HEADER_LINE_CHIP_PRESS();
  };
  return (
    <Box style={style}>
      <LegsAndDuration itinerary={itinerary} onLegSelected={selectLeg} />
    </Box>
  );
}

/**
 * Lines that don't fit can be scrolled to sideways. The duration always stays visible; with large letters it moves
 * below.
 */
export function LegsAndDuration({
  itinerary,
  onLegSelected,
}: Pick<ItineraryDetailsHeaderProps, 'itinerary'> & Partial<ItineraryDetailsHeaderProps>) {
  const { days, hours, minutes } = itinerary.totalDuration;
  return (
    <Box flexDirection="row" flexWrap={useHasLargeText() ? 'wrap' : 'nowrap'} alignItems="center">
      <ScrollView
        horizontal
        alwaysBounceHorizontal={false}
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0, flexShrink: 1, minWidth: '50%' }}
        contentContainerStyle={{ alignItems: 'center', paddingTop: SIZES.XS, paddingRight: SIZES.XS }}
      >
        <ItineraryLegsOverviewTouchable
          itineraryId={itinerary.id}
          legs={itinerary.legs}
          onLegSelected={onLegSelected}
        />
      </ScrollView>
      <Text variant="sm" marginLeft={3} marginTop={1} flexGrow={1} textAlign="right">
        {getDurationString(days, hours, minutes)}
      </Text>
    </Box>
  );
}
