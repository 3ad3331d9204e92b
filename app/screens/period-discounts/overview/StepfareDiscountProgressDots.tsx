import { Fragment } from 'react';
import type { Animated } from 'react-native';
import { Box } from '../../../design-system/Box';
import { LARGEST_IN_BAR, useTextGrowth } from '../../../design-system/base/useTextGrowth';
import type { DiscountLevel } from '../../../travel/period-discounts/stepfarePeriod';
import { ProgressDivider } from '../progress/ProgressDivider';
import { ProgressDot } from '../progress/ProgressDot';
import { ProgressLine } from '../progress/ProgressLine';

/** In dp. As wide as its label, to align the other labels with their trips. */
export const useLastLevelWidth = () => 40 * Math.min(useTextGrowth(), LARGEST_IN_BAR);

interface StepfareDiscountProgressDotsProps {
  progress: Animated.Value;
  nonRefundableTripsCount: number;
  totalOrderedTripsCount: number;
  maximum: number;
  discountLevels: DiscountLevel[];
  periodIsExpired: boolean;
  /** Makes the keys of the dots unique for each period. */
  keyPrefix: string;
}

/** The last line starts to fill shortly before the last trip is reached. */
const LINE = 0.3;

export function StepfareDiscountProgressDots({
  progress,
  nonRefundableTripsCount,
  totalOrderedTripsCount,
  maximum,
  discountLevels,
  periodIsExpired: expired,
  keyPrefix,
}: StepfareDiscountProgressDotsProps) {
  const beginsLevel = (trip: number) =>
    discountLevels.some(({ prerequisiteNumberOfTrips }) => prerequisiteNumberOfTrips === trip);
  const width = progress.interpolate({
    inputRange: [maximum - LINE, maximum],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <Box flexDirection="row" alignItems="center" minHeight={18}>
      <Box flex={1} flexDirection="row" alignItems="center" justifyContent="space-between" style={{ gap: 1 }}>
        {Array.from({ length: Math.max(0, maximum - 1) }, (_, index) => {
          const part = { progress, progressThreshold: index + 1, expired };
          const refundable = nonRefundableTripsCount <= index && index < totalOrderedTripsCount;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
            <Fragment key={`${keyPrefix} ${index}`}>
              <ProgressDot {...part} refundable={refundable} />
              {index > 0 && beginsLevel(index + 2) ? <ProgressDivider {...part} /> : null}
            </Fragment>
          );
        })}
      </Box>
      <Box flexDirection="row" width={useLastLevelWidth()} style={{ paddingLeft: 2 }}>
        <ProgressLine progress={progress} progressThreshold={maximum} expired={expired} widthStyle={{ width }} />
      </Box>
    </Box>
  );
}
