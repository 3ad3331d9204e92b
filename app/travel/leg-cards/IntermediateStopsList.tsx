import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../components/colors';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { convertStringToFormattedTime } from '../itineraries/formatting/itineraryTimes';
import type { IntermediateStop, PublicTransportLeg } from '../legs/Leg';
import { isBusLeg } from '../legs/legPredicates';
import { ExpandableListButton } from './ExpandableListButton';
import { legCardTexts } from './legCardTexts';
import { StopRuleMessage } from './StopRuleMessage';
import { useTimeIndent } from './useTimeIndent';

const analyticsEvents = createAnalyticsEvents('TPID_INTERMEDIATE_STOPS_PRESS');

export function getDisplayTextOfIntermediateStops(leg: PublicTransportLeg): string {
  const count = leg.intermediateStops.length;
  const [one, many] = isBusLeg(leg) ? (['one_bus_stop', 'bus_stops'] as const) : (['one_stop', 'stops'] as const);
  return `${count} ${legCardTexts(count === 1 ? one : many)}`;
}

interface IntermediateStopsListProps {
  leg: PublicTransportLeg;
  maxWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** A button that expands the list of intermediate stops. */
export function IntermediateStopsList({ leg, maxWidth, style }: IntermediateStopsListProps) {
  const { intermediateStops, line, from } = leg;
  if (intermediateStops.length === 0) return null;
  const label = getDisplayTextOfIntermediateStops(leg);
  return (
    <ExpandableListButton
      items={intermediateStops}
      renderItem={(stop, value) => (
        <StopItem
          key={`${stop.displayName} ${stop.departureScheduled}`}
          stop={stop}
          value={value}
          maxWidth={maxWidth}
          color={line.colour || colors.blueGrey}
          timezone={from.timezone}
        />
      )}
      maxWidth={maxWidth}
      accessibilityLabel={label}
      onPress={() => analyticsEvents.TPID_INTERMEDIATE_STOPS_PRESS()}
      style={style}
    >
      <Text variant="sm">{label}</Text>
    </ExpandableListButton>
  );
}

interface StopItemProps {
  stop: IntermediateStop;
  value: Animated.Value;
  maxWidth: number;
  color: string;
  timezone: string;
}

/** The stop's time is aligned with the times of the card. A small mark joins it to the coloured bar of the line. */
function StopItem({ stop, value, maxWidth, color, timezone }: StopItemProps) {
  const { spacing } = useTheme();
  const { displayName, departureScheduled, isCancelled, stopRuleMessage } = stop;
  const translateY = value.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View style={{ width: maxWidth, marginTop: spacing[1], opacity: value, transform: [{ translateY }] }}>
      <Box
        position="absolute"
        flexDirection="row"
        alignItems="center"
        gap={1}
        style={{ top: 0, left: -useTimeIndent() - spacing[3] }}
      >
        <Box
          style={{
            width: 2 * spacing[1],
            height: 5,
            borderTopRightRadius: 2,
            borderBottomRightRadius: 2,
            backgroundColor: color,
          }}
        />
        <Text variant="sm">{convertStringToFormattedTime(departureScheduled, timezone)}</Text>
      </Box>
      <Box style={{ width: maxWidth + 20 }}>
        <Text variant="sm" textDecorationLine={isCancelled ? 'line-through' : 'none'}>
          {displayName}
        </Text>
      </Box>
      <StopRuleMessage message={stopRuleMessage} isIntermediateStop />
    </Animated.View>
  );
}
