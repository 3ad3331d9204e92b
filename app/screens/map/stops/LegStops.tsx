import { renderDuration } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { BicycleOutline24Icon, WalkFill24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { LegTag } from '../../../travel/itineraries/leg-overview/LegTag';
import { renderDistance } from '../../../travel/leg-cards/renderDistance';
import type { Leg } from '../../../travel/legs/Leg';
import { LegMode } from '../../../travel/legs/LegMode';
import { isPublicTransportLeg, isTransferLeg } from '../../../travel/legs/legPredicates';
import { DeparturesOrArrivals } from '../../departures/journey/departuresOrArrivals';
import { JourneyDetailsComponent } from '../../departures/journey/JourneyDetailsComponent';
import { JourneyModalComponent } from '../../departures/journey/JourneyModalComponent';
import { getStopsOfLeg, type LegWithPlaces } from './getStopsOfLeg';

/** Where a leg leads, place by place. */
export function LegStops({ leg }: { leg: Leg }) {
  const { colors } = useTheme();
  if (isTransferLeg(leg)) return leg.transferMessage ? <JourneyModalComponent leg={leg} /> : null;
  if (leg.mode === LegMode.UNKNOWN) return null;
  const stops = getStopsOfLeg(leg);
  const ride = isPublicTransportLeg(leg) ? leg : undefined;
  return (
    <Box paddingHorizontal={3} paddingVertical={2}>
      {ride ? <LegTag leg={ride} /> : <OwnWay leg={leg} />}
      <JourneyDetailsComponent
        stops={stops}
        status={ride?.vehiclePositionStatusMessage}
        nsrStartPlaceCode="0"
        nsrEndPlaceCode={String(stops.length - 1)}
        lineColor={ride?.line.colour || colors.osloGrey}
        timezone={leg.from.timezone}
        transportMode={leg.mode}
        departuresOrArrivals={DeparturesOrArrivals.DEPARTURES}
      />
    </Box>
  );
}

const OwnWay = ({ leg }: { leg: LegWithPlaces }) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    {leg.mode === LegMode.WALK && <WalkFill24Icon />}
    {leg.mode === LegMode.BIKE && <BicycleOutline24Icon />}
    <Text variant="sm">
      {renderDuration(leg.duration)}
      {'distanceInMetres' in leg && renderDistance(leg.distanceInMetres)}
    </Text>
  </Box>
);
