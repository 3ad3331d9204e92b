import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../../core/texts/textCase';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';

interface StationPairProps {
  from: string;
  to: string;
  departureTime: string;
  arrivalTime: string;
  operators: string;
}

const format = (time: string, dateFormat: DateFormat) => getFormattedDate(moment(time), dateFormat);

export const StationPairWithTime = ({ from, to, departureTime, arrivalTime, operators }: StationPairProps) => (
  <Box>
    <Text variant="md">
      {format(departureTime, DateFormat.Time)}
      <Text fontWeight="bold">{` ${from} -`}</Text>
    </Text>
    <Text variant="md">
      {format(arrivalTime, DateFormat.Time)}
      <Text fontWeight="bold">{` ${to}`}</Text>
    </Text>
    <Text variant="md">{operators}</Text>
    <Text variant="md">{capitalizeFirstLetter(format(departureTime, DateFormat.WeekdayDate))}</Text>
  </Box>
);

export const StationPairWithTimeCompact = ({ from, to, departureTime, arrivalTime, operators }: StationPairProps) => (
  <Box>
    <Text variant="md" fontWeight="bold">{`${from} - ${to}`}</Text>
    <Text variant="sm">{operators}</Text>
    <Text variant="sm">
      {`${capitalizeFirstLetter(format(departureTime, DateFormat.WeekdayDateTime))} - ${format(arrivalTime, DateFormat.Time)}`}
    </Text>
  </Box>
);
