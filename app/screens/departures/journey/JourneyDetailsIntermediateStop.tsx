import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../design-system/OrbelProvider';
import { PlaceName } from '../../../design-system/PlaceName';
import { Text } from '../../../design-system/Text';
import { Time } from '../../../travel/itineraries/formatting/Time';
import { StopRuleMessage } from '../../../travel/leg-cards/StopRuleMessage';
import { isDelayedAtLeastOneMinute } from '../../../travel/legs/delays';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';
import {
  type DeparturesOrArrivals,
  getExpectedTime,
  getFormattedScheduledTime,
  getScheduledTime,
} from './departuresOrArrivals';

interface JourneyDetailsIntermediateStopProps {
  stop: ServiceJourneyStop;
  lineColor: string;
  timezone: string;
  isFirstStop: boolean;
  isLastStop: boolean;
  departuresOrArrivals: DeparturesOrArrivals;
}

const BAR = 6;
const RING = 12;
const ABOVE_RING = 4;
const RING_MIDDLE = ABOVE_RING + RING / 2;

/** A stop and its part of the line, which goes from the first stop's ring to the last. */
export function JourneyDetailsIntermediateStop({
  stop,
  lineColor,
  timezone,
  isFirstStop,
  isLastStop,
  departuresOrArrivals,
}: JourneyDetailsIntermediateStopProps) {
  const { colors, spacing, textVariants } = useTheme();
  const [scheduled, expected] = [
    getScheduledTime(departuresOrArrivals, stop),
    getExpectedTime(departuresOrArrivals, stop),
  ];
  const fontWeight = isFirstStop || isLastStop ? 'bold' : undefined;
  return (
    <Box flexDirection="row" minHeight={36}>
      <Box width={28 + 42 * useTextGrowth()} alignItems="center">
        {isFirstStop && isDelayedAtLeastOneMinute(scheduled, expected) ? (
          <Time variant="small" scheduledTime={scheduled} actualTime={expected} timezone={timezone} />
        ) : (
          <Text variant="sm" fontWeight={fontWeight}>
            {getFormattedScheduledTime(departuresOrArrivals, stop)}
          </Text>
        )}
      </Box>
      <Box width={RING} marginRight={1.5}>
        <Box
          position="absolute"
          top={isFirstStop ? RING_MIDDLE : 0}
          left={(RING - BAR) / 2}
          width={BAR}
          style={[{ backgroundColor: lineColor }, isLastStop ? { height: RING_MIDDLE } : { bottom: 0 }]}
        />
        <Box
          width={RING}
          height={RING}
          borderRadius="lg"
          borderWidth={3}
          borderStyle="solid"
          backgroundColor="white"
          style={{ marginTop: ABOVE_RING, borderColor: lineColor }}
        />
      </Box>
      <Box flex={1} paddingBottom={1.5}>
        <PlaceName variant="sm" fontWeight={fontWeight}>
          {stop.displayName}
        </PlaceName>
        <StopRuleMessage
          message={stop.stopRuleMessage}
          isIntermediateStop
          customIntermediateStopStyle={[
            textVariants.xs,
            { marginBottom: 0, marginLeft: spacing[1], color: colors.dimGrey },
          ]}
        />
      </Box>
    </Box>
  );
}
