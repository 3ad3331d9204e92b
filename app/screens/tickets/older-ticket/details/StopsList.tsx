import moment from 'moment-timezone';
import { useState } from 'react';
import { Chevron } from '../../../../components/buttons/Chevron';
import { colors } from '../../../../components/colors';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { Text } from '../../../../design-system/Text';
import type { OlderStop } from '../../../../travel/trips/olderLeg';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

interface StopsListProps {
  /** All stops of the ride. The first and last aren't shown here. */
  stops: OlderStop[];
  isBusStopList: boolean;
}

/** The stops between the ends of a ride. Pressing it opens the list. */
export function StopsList({ stops, isBusStopList }: StopsListProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const between = stops.slice(1, -1);
  if (between.length === 0) return null;
  const busText = isExpanded ? 'ticket_details_bus_stops_expanded' : 'ticket_details_bus_stops_collapsed';
  return (
    <Box>
      <PressArea
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        onPress={() => setIsExpanded(!isExpanded)}
        hitSlop={6}
        style={{ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 }}
      >
        <Text variant="sm" flexShrink={1} fontWeight="bold">
          {isBusStopList ? text(busText) : `${between.length} ${text('ticket_details_stops')}`}
        </Text>
        <Chevron size={18} isFlipped={isExpanded} />
      </PressArea>
      <ExpandableBox isExpanded={isExpanded}>
        <Box gap={1} paddingTop={1}>
          {between.map((stop, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a ride may pass two stops of one name
            <Stop key={index} stop={stop} />
          ))}
        </Box>
      </ExpandableBox>
    </Box>
  );
}

const Stop = ({
  stop: { name, departureTime, realTimeDepartureTime, boardingRuleDescription },
}: {
  stop: OlderStop;
}) => (
  <Box flexDirection="row" gap={1}>
    {departureTime ? (
      <Text
        variant="sm"
        fontWeight="bold"
        style={realTimeDepartureTime ? { backgroundColor: colors.yellow40, borderRadius: 3 } : undefined}
      >
        {getFormattedDate(moment(departureTime), DateFormat.Time)}
      </Text>
    ) : null}
    <Box flex={1}>
      <Text variant="sm">{name}</Text>
      {boardingRuleDescription ? (
        <Text variant="xs" color="dimGrey">
          {boardingRuleDescription}
        </Text>
      ) : null}
    </Box>
  </Box>
);
