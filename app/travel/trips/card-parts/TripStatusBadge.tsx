import type { Moment } from 'moment-timezone';
import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { getTimeUntilDepartureText } from '../../../core/formatting/days';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

/** Sits on the upper edge of a card and tells how soon the departure is. */
export function TripStatusBadge({ departureTime }: { departureTime: Moment }) {
  const text = getTimeUntilDepartureText(departureTime);
  if (!text) return null;
  return (
    <Box
      position="absolute"
      backgroundColor="white"
      borderRadius="sm"
      paddingHorizontal={1}
      style={{ top: -SIZES.MD, left: SIZES.SM, borderWidth: 1, borderColor: colors.blueGrey20 }}
    >
      <Text variant="sm" fontWeight="bold">
        {text}
      </Text>
    </Box>
  );
}
