import moment from 'moment-timezone';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { Time } from '../../../../travel/itineraries/formatting/Time';
import { seatTexts } from '../../../../travel/legs/seatTexts';
import { TrainLine } from '../../../../travel/legs/TrainLine';
import type { OlderLeg } from '../../../../travel/trips/olderLeg';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { DeviationMessages } from './DeviationMessages';
import { LegLine } from './LegLine';
import { StopsList } from './StopsList';

interface OlderTicketLegProps {
  leg: OlderLeg;
  from: string;
  to: string;
  isBusTicket: boolean;
}

export const hasTrackChanged = (scheduled: string | undefined, current: string | undefined): boolean =>
  current !== undefined && current !== scheduled;

/** One ride of an older ticket: times, stations, track and changes. */
export function OlderTicketLeg({ leg, from, to, isBusTicket }: OlderTicketLegProps) {
  const { alternativeTransport: instead, trainLineDetails: line, stops = [] } = leg;
  const seat = getSeatText(leg);
  return (
    <Box flexDirection="row" gap={2}>
      <LegLine isBusTicket={isBusTicket} />
      <Box flex={1} gap={2} paddingBottom={1}>
        <Box flexDirection="row" alignItems="center" gap={1} minHeight={31}>
          <TrainLine
            name={line?.name}
            colors={{ background: line?.backgroundColor, border: line?.borderColor, text: line?.textColor }}
            style={{ flex: 0, flexBasis: 'auto' }}
          />
          <Text variant="sm" fontWeight="bold">
            {leg.trainNumber}
          </Text>
        </Box>
        <Stop
          name={from}
          scheduledTime={instead?.departureTime ?? leg.departureTime}
          actualTime={instead ? undefined : leg.realTimeDepartureTime}
          boardingRule={stops[0]?.boardingRuleDescription}
          leg={instead ? undefined : leg}
        />
        {instead?.stationTo ? (
          <Text variant="sm" style={{ backgroundColor: colors.yellow40, padding: 12 }}>
            {`${text('replacement_service_to')} `}
            <Text variant="sm" fontWeight="bold">
              {instead.stationTo}
            </Text>
          </Text>
        ) : null}
        <DeviationMessages leg={leg} />
        <StopsList stops={stops} isBusStopList={isBusTicket} />
        {seat ? <Text variant="sm">{seat}</Text> : null}
        <Stop
          name={to}
          scheduledTime={instead?.arrivalTime ?? leg.arrivalTime}
          actualTime={instead ? undefined : leg.realTimeArrivalTime}
          boardingRule={stops.length > 1 ? stops.at(-1)?.boardingRuleDescription : undefined}
        />
      </Box>
    </Box>
  );
}

function getSeatText({ carNumber, seatNumber, accommodationDescription }: OlderLeg): string | undefined {
  if (!carNumber && !seatNumber) return accommodationDescription;
  return `${seatTexts('car')} ${carNumber ?? '-'}, ${seatTexts('seat').toLowerCase()} ${seatNumber ?? '-'}`;
}

interface StopProps {
  name: string;
  scheduledTime: string;
  actualTime: string | undefined;
  /** The rule for boarding at this stop, as text. */
  boardingRule: string | undefined;
  /** Set at the departure, to show its track. Not set for replacement transport, which leaves from elsewhere. */
  leg?: OlderLeg | undefined;
}

const Stop = ({ name, scheduledTime, actualTime, boardingRule, leg }: StopProps) => (
  <Box flexDirection="row" gap={2}>
    <Time scheduledTime={scheduledTime} actualTime={actualTime} timezone={moment().tz() ?? 'Europe/Oslo'} />
    <Box flex={1}>
      <Text variant="md" fontWeight="bold">
        {name}
      </Text>
      {leg ? <Track leg={leg} /> : null}
      {boardingRule ? (
        <Text variant="xs" color="dimGrey">
          {boardingRule}
        </Text>
      ) : null}
    </Box>
  </Box>
);

function Track({ leg: { scheduledTrack, currentTrack } }: { leg: OlderLeg }) {
  const track = currentTrack ?? scheduledTrack;
  if (!track) return null;
  const isNew = scheduledTrack !== undefined && hasTrackChanged(scheduledTrack, currentTrack);
  return (
    <Text variant="sm" alignSelf="flex-start" style={isNew ? { backgroundColor: colors.yellow40 } : undefined}>
      {`${text(isNew ? 'new_track' : 'ticket_details_track')} `}
      <Text variant="sm" fontWeight="bold">
        {track}
      </Text>
    </Text>
  );
}
