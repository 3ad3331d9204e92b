import moment from 'moment-timezone';
import { StyleSheet } from 'react-native';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { inspectionTexts } from '../inspectionTexts';

/** Lies over the picture until the ticket is valid. */
export function ValidFrom({ validFrom }: { validFrom: string }) {
  const time = getFormattedDate(moment(validFrom), DateFormat.Time);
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
      <Text variant="md" fontWeight="bold">
        {time}
      </Text>
    </Box>
  );
}
