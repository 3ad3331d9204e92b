import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import type { FlexTicketRide } from '../../../travel/flex-tickets/FlexTicket';
import { isValidTransportIconMode } from '../../../travel/legs/TransportModeIcon';
import { TravelTagWrapper } from '../../../travel/legs/TravelTagWrapper';
import { flexTicketOverviewTexts as text } from './flexTicketOverviewTexts';

interface RideProps {
  flexTicketRide: FlexTicketRide;
}

const getDay = ({ departureTime }: FlexTicketRide): string =>
  capitalizeFirstLetter(getFormattedDate(moment(departureTime), DateFormat.WeekdayDateShortMonthYear));

const getTime = (time: string): string => getFormattedDate(moment(time), DateFormat.Time);

export const NextRide = ({ flexTicketRide }: RideProps) => (
  <StaticCard colorScheme="green">
    <Text variant="sm" marginBottom={1}>
      {getDay(flexTicketRide)}
    </Text>
    <RideInfo flexTicketRide={flexTicketRide} />
  </StaticCard>
);

export const RideExpandable = ({ flexTicketRide }: RideProps) => (
  <Expandable variant="outline" size="sm" title={getDay(flexTicketRide)}>
    <RideInfo flexTicketRide={flexTicketRide} />
  </Expandable>
);

export function RideInfo({ flexTicketRide }: RideProps) {
  const { departureTime, arrivalTime, to, line } = flexTicketRide;
  return (
    <Box gap={1}>
      <Text variant="lg" fontWeight="bold">{`${getTime(departureTime)}—${getTime(arrivalTime)}`}</Text>
      <Text variant="sm">{`${text('to')} ${to}`}</Text>
      {line && isValidTransportIconMode(line.modality) ? (
        <Box flexDirection="row">
          <TravelTagWrapper
            mode="TRAIN"
            size="md"
            title={line.name}
            backgroundColor="white"
            color={line.colors.background}
          />
        </Box>
      ) : null}
    </Box>
  );
}
