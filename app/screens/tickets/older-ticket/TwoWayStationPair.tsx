import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { stationPairTexts } from './olderDetailsTexts';

interface TwoWayStationPairProps {
  from: string;
  to: string;
}

/** The two end stations of a ticket that is valid in both directions. */
export const TwoWayStationPair = ({ from, to }: TwoWayStationPairProps) => (
  <Box
    accessible
    role="group"
    accessibilityLabel={`${stationPairTexts('from').trim()} ${from} - ${stationPairTexts('to').trim()} ${to}`}
  >
    <Text variant="xl-display" fontWeight="bold">
      {`${from} –`}
    </Text>
    <Text variant="xl-display" fontWeight="bold">
      {to}
    </Text>
  </Box>
);
