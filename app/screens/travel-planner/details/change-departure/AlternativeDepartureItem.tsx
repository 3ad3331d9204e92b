import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { OldValue } from '../../../../design-system/OldValue';
import { Text } from '../../../../design-system/Text';
import {
  convertStringToFormattedTime,
  getDurationString,
  isDelayed,
} from '../../../../travel/itineraries/formatting/itineraryTimes';
import { LegTag } from '../../../../travel/itineraries/leg-overview/LegTag';
import { getAccessibilityLabel } from '../../../../travel/leg-cards/getAccessibilityLabel';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { changeDepartureTexts as text } from '../changeDepartureTexts';
import type { ItineraryLegAlternative } from './legAlternativesApi';

export const ALTERNATIVE_LIST_ITEM_HEIGHT = 102;

/** Space below the last row, so that the floating button doesn't cover it. */
const ROOM_FOR_BUTTON = 70;

interface AlternativeDepartureItemProps {
  alternative: ItineraryLegAlternative;
  isSelected: boolean;
  onAlternativeSelected: () => void;
  isFirstItemInSection: boolean;
  isLastItemInList: boolean;
}

export function AlternativeDepartureItem({
  alternative: { leg },
  isSelected,
  onAlternativeSelected,
  isFirstItemInSection,
  isLastItemInList,
}: AlternativeDepartureItemProps) {
  const { days, hours, minutes } = leg.duration;
  const travelTime = getDurationString(days, hours, minutes);
  const departure = getAccessibilityLabel(
    'departure',
    leg.departureScheduled,
    leg.departureRealTime,
    leg.from.timezone,
  );
  const line = [leg.line.name, leg.line.serviceDestination].filter(Boolean).join(' ');
  return (
    <PressArea
      feedback="dim"
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={`${line}. ${departure}. ${text('travel_time')} ${travelTime}`}
      onPress={onAlternativeSelected}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 12,
        minHeight: ALTERNATIVE_LIST_ITEM_HEIGHT,
        paddingHorizontal: 18,
        paddingVertical: 6,
        marginBottom: isLastItemInList ? ROOM_FOR_BUTTON : 0,
        borderColor: isSelected ? colors.actionGreen : colors.blueGrey20,
        borderTopWidth: isSelected ? 2 : Number(!isFirstItemInSection),
        borderBottomWidth: isSelected ? 2 : Number(!isLastItemInList),
      }}
    >
      <Box flexShrink={1}>
        <LegTag leg={leg} />
      </Box>
      <Box alignItems="flex-end">
        <DepartureTime leg={leg} />
        <Text variant="sm">{travelTime}</Text>
      </Box>
    </PressArea>
  );
}

function DepartureTime({ leg: { departureScheduled, departureRealTime, from } }: { leg: PublicTransportLeg }) {
  const format = (time: string) => convertStringToFormattedTime(time, from.timezone);
  const isLate = isDelayed(departureScheduled, departureRealTime);
  return (
    <Box flexDirection="row" alignItems="center" gap={1}>
      {isLate && (
        <OldValue variant="sm" allowFontScaling={false}>
          {format(departureScheduled)}
        </OldValue>
      )}
      <Text
        variant="lg"
        fontWeight="bold"
        allowFontScaling={false}
        style={isLate && { backgroundColor: colors.yellow40 }}
      >
        {format(departureRealTime || departureScheduled)}
      </Text>
    </Box>
  );
}
