import { useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import type { PublicTransportLeg } from '../../../core/travel/Leg';
import { isBusLeg } from '../../../core/travel/legPredicates';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { DropdownDownFill18Icon, DropdownUpFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { convertStringToFormattedTime } from '../../travel-planner/formatting/itineraryTimes';
import { StopRuleMessage } from './StopRuleMessage';

const analyticsEvents = createAnalyticsEvents('TPID_INTERMEDIATE_STOPS_PRESS');

const text = createTextWithBundle({
  stops: { no: 'stopp', sv: 'stopp', en: 'stops' },
  bus_stops: { no: 'holdeplasser', sv: 'hållplatser', en: 'bus stops' },
});

export const getDisplayTextOfIntermediateStops = (leg: PublicTransportLeg): string =>
  `${leg.intermediateStops.length} ${text(isBusLeg(leg) ? 'bus_stops' : 'stops')}`;

/** The stops on the way, folded away until they are asked for. */
export function IntermediateStopsList({ leg }: { leg: PublicTransportLeg }) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (leg.intermediateStops.length === 0) return null;
  const label = getDisplayTextOfIntermediateStops(leg);
  const toggle = () => {
    setIsExpanded(!isExpanded);
    analyticsEvents.TPID_INTERMEDIATE_STOPS_PRESS();
  };
  return (
    <Box alignItems="flex-start" marginTop={2}>
      <PressArea
        feedback="dim"
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ expanded: isExpanded }}
        onPress={toggle}
        hitSlop={8}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          borderWidth={1}
          borderStyle="solid"
          borderColor="steel"
          style={{ borderRadius: 12, paddingVertical: 6, paddingHorizontal: 8 }}
        >
          <Text variant="sm">{label}</Text>
          {isExpanded ? <DropdownUpFill18Icon /> : <DropdownDownFill18Icon />}
        </Box>
      </PressArea>
      <Box alignSelf="stretch">
        <ExpandableBox isExpanded={isExpanded}>
          {leg.intermediateStops.map(({ displayName, departureScheduled, isCancelled, stopRuleMessage }) => (
            <Box key={`${displayName} ${departureScheduled}`} marginTop={1}>
              <Box flexDirection="row" gap={1.5}>
                <Text variant="sm">{convertStringToFormattedTime(departureScheduled, leg.from.timezone)}</Text>
                <Text variant="sm" textDecorationLine={isCancelled ? 'line-through' : 'none'}>
                  {displayName}
                </Text>
              </Box>
              <StopRuleMessage message={stopRuleMessage} isIntermediateStop />
            </Box>
          ))}
        </ExpandableBox>
      </Box>
    </Box>
  );
}
