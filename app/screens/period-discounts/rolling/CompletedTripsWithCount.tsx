import { isSmallScreen } from '../../../core/device/device';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { RollingDiscountType } from '../../../travel/period-discounts/rollingDiscountStatus';
import { rollingDiscountCardTexts } from './rollingDiscountTexts';

interface CompletedTripsWithCountProps {
  numberOfTrips: number;
  rollingDiscountType: RollingDiscountType;
}

/** The number of trips, which also explains the filled dots. */
export function CompletedTripsWithCount({ numberOfTrips, rollingDiscountType }: CompletedTripsWithCountProps) {
  const size = isSmallScreen() ? 5 : 6;
  return (
    <Box flexDirection="row" alignItems="center" gap={1}>
      <Box width={size} height={size} borderRadius="xs" backgroundColor="ocean" />
      <Text variant="xs" flexShrink={1} color="darkGrey">
        <Text variant="xs" fontWeight="bold">{`${numberOfTrips} `}</Text>
        {rollingDiscountCardTexts[rollingDiscountType]('completed_trips_with_count')(numberOfTrips)}
      </Text>
    </Box>
  );
}
