import moment from 'moment-timezone';
import { truncate } from '../../../../core/texts/truncate';
import { Box } from '../../../../design-system/Box';
import { useHasLargeText } from '../../../../design-system/base/useTextGrowth';
import { Text } from '../../../../design-system/Text';
import { TrainLine } from '../../../../travel/legs/TrainLine';
import type { ItineraryWithSeatReservation } from '../../../../travel/seat-reservations/itineraryWithReservations';
import { departureItemTexts as text } from '../departureItemTexts';
import { DepartureVehicles } from './DepartureVehicles';
import { DEPARTURE_TIME_FORMAT, getNumberOfStopsText, getNumberOfTransfersText } from './reservableDeparture';
import { TimeWithRealtime } from './TimeWithRealtime';

interface PartProps {
  itinerary: ItineraryWithSeatReservation;
  delayPresent: boolean;
}

/** Longer station names are cut off. */
const [DEPARTURE_NAME, ARRIVAL_NAME] = [10, 9];

function DepartureInfo({ itinerary, delayPresent }: PartProps) {
  const hasLargeText = useHasLargeText();
  const { from, departureRealTime, departureScheduled, legs } = itinerary;
  return (
    <Box flex={4} alignItems="flex-start">
      <Text variant="sm">{truncate(from, DEPARTURE_NAME)}</Text>
      <TimeWithRealtime realTime={departureRealTime} scheduled={departureScheduled} delayPresent={delayPresent} />
      {hasLargeText ? (
        <Box flexDirection="row" flexWrap="wrap" style={{ gap: 10 }}>
          {legs.map(({ id, departureScheduled: departure, line }) => (
            <TrainLine
              key={id ?? departure}
              name={line.name || ' '}
              colors={line.colors}
              style={{ flex: 0, flexBasis: 'auto' }}
            />
          ))}
        </Box>
      ) : null}
    </Box>
  );
}

const ArrivalInfo = ({ itinerary, delayPresent }: PartProps) => (
  <Box flex={4} alignItems="flex-end">
    <Text variant="sm">{truncate(itinerary.to, ARRIVAL_NAME)}</Text>
    <TimeWithRealtime
      arrival
      realTime={itinerary.arrivalRealTime}
      scheduled={itinerary.arrivalScheduled}
      delayPresent={delayPresent}
    />
    <NumberOfStops numberOfStops={itinerary.numberOfStops} />
  </Box>
);

const NumberOfStops = ({ numberOfStops }: { numberOfStops: number }) => (
  <Text variant="sm" color="dimGrey" textAlign="right">
    {getNumberOfStopsText(numberOfStops)}
  </Text>
);

function speakTime(scheduled: string, realTime: string | undefined): string {
  const [planned, real] = [scheduled, realTime].map((time) => time && moment(time).format(DEPARTURE_TIME_FORMAT));
  return real && real !== planned ? `${real} (${planned} ${text('scheduled')})` : `${planned}`;
}

function speak(itinerary: ItineraryWithSeatReservation): string {
  const { from, to, departureScheduled, departureRealTime, arrivalScheduled, arrivalRealTime } = itinerary;
  const { numberOfTransfers, numberOfStops } = itinerary;
  return [
    `${from} ${speakTime(departureScheduled, departureRealTime)}`,
    `${to} ${speakTime(arrivalScheduled, arrivalRealTime)}`,
    getNumberOfStopsText(numberOfStops),
    ...(numberOfTransfers > 0 ? [getNumberOfTransfersText(numberOfTransfers)] : []),
  ].join(', ');
}

interface DepartureItemContentProps {
  isAccessible: boolean;
  itinerary: ItineraryWithSeatReservation;
}

/** The times of a departure and its vehicles. */
export function DepartureItemContent({ isAccessible, itinerary }: DepartureItemContentProps) {
  const hasLargeText = useHasLargeText();
  const delayPresent = Boolean(itinerary.departureRealTime || itinerary.arrivalRealTime);
  return (
    <Box
      accessible={isAccessible}
      role="group"
      accessibilityLabel={speak(itinerary)}
      flexDirection="row"
      width="100%"
      paddingHorizontal={2}
      paddingTop={2}
    >
      <DepartureInfo itinerary={itinerary} delayPresent={delayPresent} />
      {hasLargeText ? null : <DepartureVehicles itinerary={itinerary} delayPresent={delayPresent} />}
      <ArrivalInfo itinerary={itinerary} delayPresent={delayPresent} />
    </Box>
  );
}
