import moment from 'moment-timezone';
import { StyleSheet } from 'react-native';
import { colors } from '../../../../components/colors';
import { durationToMinutes, renderDuration } from '../../../../core/formatting/durations';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { PressArea } from '../../../../design-system/base/PressArea';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { Delimiter } from '../../../../travel/itineraries/leg-overview/Delimiter';
import type { Leg } from '../../../../travel/legs/Leg';
import { LegMode } from '../../../../travel/legs/LegMode';
import { isPublicTransportLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';
import { getModalityText } from '../../../../travel/legs/modalityTexts';
import { TransportModeChip } from '../../../../travel/legs/TransportModeChip';
import { busSpotTexts as text } from '../busSpotTexts';

export const getTimes = ({ departure, arrival }: ItineraryV2): string =>
  [departure, arrival].map((time) => moment(time).format('HH:mm')).join('—');

interface SpotReservationBusDepartureListItemProps {
  itinerary: ItineraryV2;
  onDeparturePressed: (itinerary: ItineraryV2) => void;
}

/** A bus departure with spots to reserve. The whole card can be pressed. Its button isn't nested in that press area. */
export function SpotReservationBusDepartureListItem({
  itinerary,
  onDeparturePressed,
}: SpotReservationBusDepartureListItemProps) {
  const { legs, totalDuration } = itinerary;
  const press = () => onDeparturePressed(itinerary);
  const shown = legs.filter((leg) => getChipText(leg) !== undefined);
  const spoken = shown.map((leg) => `${getModalityText(leg.mode)} ${getChipText(leg)}`);
  return (
    <StaticCard colorScheme="white" padding={0}>
      <PressArea
        feedback="ripple"
        radius="md"
        accessibilityRole="button"
        accessibilityLabel={[getTimes(itinerary), renderDuration(totalDuration), ...spoken].join(', ')}
        onPress={press}
        style={StyleSheet.absoluteFill}
      />
      <Box padding={2} gap={2} pointerEvents="box-none">
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center" {...onlySeen}>
          <Text variant="lg" fontWeight="bold">
            {getTimes(itinerary)}
          </Text>
          <Text variant="sm">{renderDuration(totalDuration)}</Text>
        </Box>
        <Box flexDirection="row" alignItems="center" gap={2} pointerEvents="box-none">
          <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5} {...onlySeen}>
            {shown.map((leg, index) => (
              <LegOverviewWithArrow key={leg.id} leg={leg} isFirst={index === 0} />
            ))}
          </Box>
          <Button variant="secondary" size="md" onPress={press}>
            {text('pick')}
          </Button>
        </Box>
      </Box>
    </StaticCard>
  );
}

/** The card's press area handles touches and has a label for all of this. */
const onlySeen = { 'aria-hidden': true, pointerEvents: 'none' } as const;

/** A bus's name or the minutes of a walk; nothing for legs that aren't shown. */
function getChipText(leg: Leg): string | undefined {
  if (isWalkLeg(leg)) return String(durationToMinutes(leg.duration));
  return isPublicTransportLeg(leg) && leg.mode === LegMode.BUS ? leg.branding.name : undefined;
}

const LegOverviewWithArrow = ({ leg, isFirst }: { leg: Leg; isFirst: boolean }) => (
  <>
    {isFirst ? null : <Delimiter />}
    {isWalkLeg(leg) ? (
      <TransportModeChip
        mode={LegMode.WALK}
        backgroundColor="white"
        fillColor="darkGrey"
        duration={durationToMinutes(leg.duration)}
      />
    ) : (
      <TransportModeChip
        mode={LegMode.BUS}
        backgroundColor="darkTeal"
        fillColor="white"
        label={getChipText(leg)}
        style={{ paddingHorizontal: 6, paddingVertical: 2, backgroundColor: colors.darkGreenContrast }}
      />
    )}
  </>
);
