import moment from 'moment-timezone';
import { colors } from '../../../components/colors';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { FlexTicket } from '../../../travel/flex-tickets/FlexTicket';
import { getTimeRemainingText } from '../../../travel/trips/getTimeRemainingText';
import { flexTicketCardTexts as text } from './flexTicketCardTexts';

const MINUTE = 60_000;
/** With more rides, the gaps are narrower. */
const MANY_RIDES = 20;

/** The used and remaining rides, and how long the ticket is still valid. */
export function TicketDots({ flexTicket }: { flexTicket: FlexTicket }) {
  useRerenderEvery(MINUTE);
  const { numberOfRidesUsed, totalNumberOfRides, validTo } = flexTicket;
  const now = moment();
  const end = moment(validTo);
  return (
    <Box gap={1}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
        <Text variant="xs">{`${numberOfRidesUsed}/${totalNumberOfRides} ${text('trips')}`}</Text>
        {end.isAfter(now) ? <Text variant="xs">{getTimeRemainingText(end, now)}</Text> : null}
      </Box>
      <Box flexDirection="row">
        {Array.from({ length: totalNumberOfRides }, (_, ride) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: a ride is its number
            key={ride}
            testID="ride"
            flex={1}
            height={8}
            style={{
              borderRadius: 8,
              marginHorizontal: totalNumberOfRides > MANY_RIDES ? 0.5 : 2,
              backgroundColor: ride < numberOfRidesUsed ? colors.orange60 : colors.lightBlue40,
            }}
          />
        ))}
      </Box>
    </Box>
  );
}
