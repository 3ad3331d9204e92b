import moment from 'moment-timezone';
import { StyleSheet } from 'react-native';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { inspectionTexts } from '../inspectionTexts';

/** The time; includes the date unless it is today. */
function getTimeText(validFrom: string): string {
  const start = moment(validFrom);
  const isToday = start.isSame(moment(), 'day');
  return getFormattedDate(start, isToday ? DateFormat.Time : DateFormat.WeekdayDateTimeForTables);
}

/** Covers the picture until the ticket is valid. */
export function ValidFrom({ validFrom }: { validFrom: string }) {
  const time = getTimeText(validFrom);
  return (
    <Box
      accessible
      accessibilityLabel={`${inspectionTexts('valid_from')} ${time}`}
      alignItems="center"
      justifyContent="center"
      style={StyleSheet.absoluteFill}
    >
      <Box backgroundColor="white" opacity={0.8} style={StyleSheet.absoluteFill} />
      <Text variant="md" fontWeight="bold">
        {inspectionTexts('valid_from')}
      </Text>
      <Text variant="md" fontWeight="bold" textAlign="center">
        {time}
      </Text>
    </Box>
  );
}

/** For tickets without a picture. */
export const ValidFromLine = ({ validFrom }: { validFrom: string }) => (
  <Text variant="md" fontWeight="bold" textAlign="center" marginTop={3} marginHorizontal={2}>
    {`${inspectionTexts('valid_from')} ${getTimeText(validFrom)}`}
  </Text>
);
