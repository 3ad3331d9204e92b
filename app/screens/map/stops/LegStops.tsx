/*
 * Shows one leg of a journey as a heading and a list of stops. The stops from the search are first
 * put in the same format as a vehicle's run, so one list component can draw both. If a run is
 * known, LiveStops loads it and swaps in its stops, status and end codes, while colour, time zone
 * and mode still come from the leg.
 */
import type { ComponentProps } from 'react';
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
import { useServiceJourney } from '../../departures/journey/JourneyDetailsContainer';
import { JourneyModalComponent } from '../../departures/journey/JourneyModalComponent';
import type { JourneySetUp } from '../../departures/journey/journeyModalSetUp';
import { getStopsOfLeg, type LegWithPlaces } from './getStopsOfLeg';

interface LegStopsProps {
  leg: Leg;
  /** The vehicle's run, if known. */
  run: JourneySetUp | undefined;
}

export function LegStops({ leg, run }: LegStopsProps) {
  const { colors } = useTheme();
  // A transfer has no stops, so it shows its message or nothing. This check and the next must come
  // before getStopsOfLeg, which takes neither transfers nor unknown legs.
  if (isTransferLeg(leg)) return leg.transferMessage ? <JourneyModalComponent leg={leg} /> : null;
  if (leg.mode === LegMode.UNKNOWN) return null;
  const stops = getStopsOfLeg(leg);
  const ride = isPublicTransportLeg(leg) ? leg : undefined;
  // The ids from getStopsOfLeg are indexes, so the ends are the first and last index: a ride with
  // two stops on the way has four stops, and its ends are '0' and '3'.
  const given: ComponentProps<typeof JourneyDetailsComponent> = {
    stops,
    status: ride?.vehiclePositionStatusMessage,
    nsrStartPlaceCode: '0',
    nsrEndPlaceCode: String(stops.length - 1),
    lineColor: ride?.line.colour || colors.osloGrey,
    timezone: leg.from.timezone,
    transportMode: leg.mode,
    departuresOrArrivals: DeparturesOrArrivals.DEPARTURES,
  };
  return (
    <Box paddingHorizontal={3} paddingVertical={2}>
      {ride ? <LegTag leg={ride} /> : <OwnWay leg={leg} />}
      {run ? <LiveStops given={given} run={run} /> : <JourneyDetailsComponent {...given} />}
    </Box>
  );
}

/** Shows the stops from the search until the vehicle's run has loaded. */
function LiveStops({ given, run }: { given: ComponentProps<typeof JourneyDetailsComponent>; run: JourneySetUp }) {
  // This hook is the reason for a component of its own: LegStops may have no run, and a hook can't
  // be called conditionally.
  const [state] = useServiceJourney(run.journey.serviceJourneyId, run.journey.date);
  const [start = '', end] = run.nsrCodes;
  // Loading, failure and a run without the boarding stop all keep the planned stops, so the list
  // is never blank while waiting.
  if (state.type !== 'success' || !state.body.stops.some(({ id }) => id === start)) {
    return <JourneyDetailsComponent {...given} />;
  }
  const { stops, vehiclePositionStatusMessage: status } = state.body;
  // The live stops have their own ids, so the indexes in `given` must be replaced together with
  // the stops.
  const ends = { nsrStartPlaceCode: start, scheduledTime: run.journey.departureScheduled, nsrEndPlaceCode: end };
  return <JourneyDetailsComponent {...given} stops={stops} status={status} {...ends} />;
}

const OwnWay = ({ leg }: { leg: LegWithPlaces }) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    {leg.mode === LegMode.WALK && <WalkFill24Icon />}
    {leg.mode === LegMode.BIKE && <BicycleOutline24Icon />}
    <Text variant="sm" flexShrink={1}>
      {renderDuration(leg.duration)}
      {'distanceInMetres' in leg && renderDistance(leg.distanceInMetres)}
    </Text>
  </Box>
);
