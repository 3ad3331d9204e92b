import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { VehiclePositionMessage } from '../../../travel/leg-cards/live/VehiclePositionMessage';
import { LegMode } from '../../../travel/legs/LegMode';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';
import type { VehiclePositionStatusMessage } from '../../../travel/legs/VehiclePositionStatusMessage';
import { type DeparturesOrArrivals, findCall, isDeparture } from './departuresOrArrivals';
import { JourneyDetailsIntermediateStop } from './JourneyDetailsIntermediateStop';

export interface JourneyDetailsProps {
  /** The stop where the list starts for departures, or ends for arrivals. */
  nsrStartPlaceCode: string;
  /** The scheduled time at that stop. */
  scheduledTime?: string | undefined;
  nsrEndPlaceCode?: string | undefined;
  lineColor: string;
  timezone: string;
  transportMode: string;
  departuresOrArrivals: DeparturesOrArrivals;
}

interface JourneyDetailsComponentProps extends JourneyDetailsProps {
  stops: ServiceJourneyStop[];
  status?: VehiclePositionStatusMessage | undefined;
}

/** The stops from or up to the given one. Empty if the vehicle doesn't stop there. */
function getShownStops(
  stops: ServiceJourneyStop[],
  start: number,
  endCode: string | undefined,
  side: DeparturesOrArrivals,
): ServiceJourneyStop[] {
  if (start < 0) return [];
  if (endCode !== undefined) {
    const end = stops.findIndex(({ id }, index) => index >= start && id === endCode);
    return stops.slice(start, end + 1);
  }
  return isDeparture(side) ? stops.slice(start) : stops.slice(0, start + 1);
}

const VEHICLES_WITH_POSITION: string[] = [LegMode.TRAIN, LegMode.METRO];

/** The position of a vehicle, and its stops. */
export function JourneyDetailsComponent({
  stops,
  status,
  nsrStartPlaceCode,
  nsrEndPlaceCode,
  scheduledTime,
  lineColor,
  timezone,
  transportMode,
  departuresOrArrivals,
}: JourneyDetailsComponentProps) {
  const { spacing } = useTheme();
  const maxWidth = useWindowDimensions().width - 2 * spacing[3];
  const shown = useMemo(() => {
    const start = findCall(stops, nsrStartPlaceCode, departuresOrArrivals, scheduledTime);
    return getShownStops(stops, start, nsrEndPlaceCode, departuresOrArrivals);
  }, [stops, nsrStartPlaceCode, nsrEndPlaceCode, scheduledTime, departuresOrArrivals]);
  return (
    <>
      {VEHICLES_WITH_POSITION.includes(transportMode) && (
        <VehiclePositionMessage status={status} style={{ marginTop: spacing[3], maxWidth }} />
      )}
      {shown.length > 1 && (
        <Box marginTop={4} maxWidth={maxWidth}>
          {shown.map((stop, index) => (
            <JourneyDetailsIntermediateStop
              key={`${stop.id} ${stop.departureScheduled}`}
              stop={stop}
              lineColor={lineColor}
              timezone={timezone}
              isFirstStop={index === 0}
              isLastStop={index === shown.length - 1}
              departuresOrArrivals={departuresOrArrivals}
            />
          ))}
        </Box>
      )}
    </>
  );
}
