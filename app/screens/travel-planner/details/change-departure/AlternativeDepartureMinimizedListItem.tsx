import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { useHasLargeText } from '../../../../design-system/base/useTextGrowth';
import { InformationOutline18Icon, WarningFill18Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { convertStringToFormattedTime } from '../../../../travel/itineraries/formatting/itineraryTimes';
import { LegTag } from '../../../../travel/itineraries/leg-overview/LegTag';
import { getAccessibilityLabel } from '../../../../travel/leg-cards/getAccessibilityLabel';
import { CancellationStatus, isPartiallyOrFullyCancelled } from '../../../../travel/legs/CancellationStatus';
import { isDelayedAtLeastOneMinute } from '../../../../travel/legs/delays';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { getCancellationStatus, isFullyCancelledLeg } from '../../../../travel/legs/legPredicates';
import { findHighestSeverity } from '../../../../travel/legs/SituationMessage';
import { SituationMessageSeverity } from '../../../../travel/legs/SituationMessageSeverity';
import { isNonBookable } from '../../../../travel/offers/SegmentBookingStatus';
import { useLegBookability } from '../useLegBookability';
import type { ItineraryLegAlternative } from './legAlternativesApi';

/** Fades and slides in as the value goes from 0 to 1. */
export function AppearingRow({ animation, children }: { animation: Animated.Value; children: ReactNode }) {
  const translateY = animation.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View style={{ marginTop: 9, opacity: animation, transform: [{ translateY }] }}>{children}</Animated.View>
  );
}

const BORDER_COLORS: Partial<Record<CancellationStatus, string>> = {
  [CancellationStatus.FULLY_CANCELLED]: colors.errorRed,
  [CancellationStatus.PARTIALLY_CANCELLED]: colors.yellow600,
};

export interface AlternativeDeparture {
  alternative: ItineraryLegAlternative;
  /** Whether the journey already uses this departure. */
  isOriginalLeg: boolean;
  onPress: () => void;
  timezone: string;
}

interface AlternativeDepartureMinimizedListItemProps {
  item: AlternativeDeparture;
  animation: Animated.Value;
}

/** A row for another departure, below the leg's card. */
export function AlternativeDepartureMinimizedListItem({
  item: { alternative, isOriginalLeg, onPress, timezone },
  animation,
}: AlternativeDepartureMinimizedListItemProps) {
  const { leg } = alternative;
  const time = getAccessibilityLabel('departure', leg.departureScheduled, leg.departureRealTime, timezone);
  const borderColor = BORDER_COLORS[getCancellationStatus(leg)] ?? colors.blueGrey40;
  return (
    <AppearingRow animation={animation}>
      <PressArea
        feedback="dim"
        accessibilityRole="radio"
        accessibilityState={{ checked: isOriginalLeg }}
        accessibilityLabel={`${[leg.line.name, leg.line.serviceDestination].filter(Boolean).join(' ')}. ${time}`}
        onPress={isOriginalLeg ? undefined : onPress}
        style={{
          flexDirection: 'row',
          flexWrap: useHasLargeText() ? 'wrap' : 'nowrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          minHeight: 44,
          paddingHorizontal: isOriginalLeg ? 8 : 9,
          borderRadius: 12,
          borderWidth: isOriginalLeg ? 2 : 1,
          borderColor: isOriginalLeg ? colors.lightGreen : borderColor,
          backgroundColor: colors.white,
        }}
      >
        <Box flexShrink={1} marginRight={1}>
          <LegTag leg={leg} />
        </Box>
        <DepartureTime leg={leg} timezone={timezone} />
        <Notification alternative={alternative} />
      </PressArea>
    </AppearingRow>
  );
}

function DepartureTime({ leg, timezone }: { leg: PublicTransportLeg; timezone: string }) {
  const { departureScheduled, departureRealTime } = leg;
  const isLate = isDelayedAtLeastOneMinute(departureScheduled, departureRealTime);
  const time = (isLate && departureRealTime) || departureScheduled;
  return (
    <Text
      variant="sm"
      fontWeight="bold"
      backgroundColor={isLate ? 'blonde' : undefined}
      textDecorationLine={isFullyCancelledLeg(leg) ? 'line-through' : 'none'}
    >
      {convertStringToFormattedTime(time, timezone)}
    </Text>
  );
}

/** Warning badge on the corner of the row. Cancelled departures have none: the row already says so. */
function Notification({ alternative: { itineraryId, leg } }: { alternative: ItineraryLegAlternative }) {
  const bookability = useLegBookability(itineraryId, leg.id);
  const severity = findHighestSeverity(leg.situationMessages ?? []);
  const isUnsold = bookability !== undefined && isNonBookable(bookability.type);
  if (isPartiallyOrFullyCancelled(leg.cancellationStatus) || !(isUnsold || severity)) return null;
  const isWarning = !isUnsold && severity === SituationMessageSeverity.WARN;
  return (
    <Box position="absolute" top={-8} right={-8} backgroundColor="white" borderRadius="lg">
      {isWarning ? <WarningFill18Icon /> : <InformationOutline18Icon {...(isUnsold && { color: 'brightRed' })} />}
    </Box>
  );
}
