import { Box } from '../../../design-system/Box';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useProgress } from '../progress/useProgress';
import { StepfareDiscountPercentageContainer } from './StepfareDiscountPercentageContainer';
import { StepfareDiscountProgressDots } from './StepfareDiscountProgressDots';
import { getHighestLevelTrip } from './stepfareLevels';

interface StepfareDiscountProgressContentProps {
  period: StepfarePeriod;
  nonRefundableTripsCount: number;
  totalOrderedTripsCount: number;
  periodIsExpired: boolean;
}

/** A progress bar with one dot per trip, filled up to the last one bought. */
export function StepfareDiscountProgressContent({
  period,
  nonRefundableTripsCount,
  totalOrderedTripsCount,
  periodIsExpired,
}: StepfareDiscountProgressContentProps) {
  const { discountLevels } = period.discountDetails;
  const maximum = getHighestLevelTrip(discountLevels);
  const progress = useProgress(Math.min(maximum, totalOrderedTripsCount));
  const isGrey = periodIsExpired || !period.belongsToCurrentDevice;
  return (
    <Box gap={0.5} aria-hidden importantForAccessibility="no-hide-descendants">
      <StepfareDiscountProgressDots
        progress={progress}
        nonRefundableTripsCount={nonRefundableTripsCount}
        totalOrderedTripsCount={totalOrderedTripsCount}
        maximum={maximum}
        discountLevels={discountLevels}
        periodIsExpired={isGrey}
        keyPrefix={period.startDate}
      />
      <StepfareDiscountPercentageContainer period={period} periodIsExpired={isGrey} />
    </Box>
  );
}
