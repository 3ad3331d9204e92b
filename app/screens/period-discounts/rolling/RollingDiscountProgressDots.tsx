import type { Animated } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import type { RollingDiscountStatus } from '../../../travel/period-discounts/rollingDiscountStatus';
import { ProgressDivider } from '../progress/ProgressDivider';
import { ProgressDot } from '../progress/ProgressDot';
import { ProgressLine } from '../progress/ProgressLine';
import { useProgress } from '../progress/useProgress';
import { rollingDiscountTexts } from './rollingDiscountTexts';

interface RollingDiscountProgressProps {
  rollingDiscountStatus: RollingDiscountStatus;
  showCurrentPercentageText?: boolean;
}

/** The end of the line starts to fill shortly before the last trip is reached. */
const END = 0.3;

const fill = (progress: Animated.Value, from: number, to: number) => ({
  width: progress.interpolate({
    inputRange: [from, Math.max(to, from + END)],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  }),
});

/** From the first trip to the highest discount. */
export function RollingDiscountProgressDots(props: RollingDiscountProgressProps) {
  const { spacing } = useTheme();
  const {
    tripsRequiredBeforeDiscount: before,
    tripsRequiredForMaxDiscount: most,
    numberOfTrips,
  } = props.rollingDiscountStatus;
  const progress = useProgress(Math.min(numberOfTrips, most));
  return (
    <Box gap={0.5}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={1}
        minHeight={18}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
      >
        {Array.from({ length: Math.max(0, before) }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          <ProgressDot key={index} progress={progress} progressThreshold={index + 1} />
        ))}
        <ProgressDivider progress={progress} progressThreshold={before} />
        <ProgressLine progress={progress} progressThreshold={most} widthStyle={fill(progress, before, most)} />
        <ProgressDivider progress={progress} progressThreshold={most} />
        <Box style={{ width: spacing[6], flexDirection: 'row' }}>
          <ProgressLine progress={progress} progressThreshold={most} widthStyle={fill(progress, most - END, most)} />
        </Box>
      </Box>
      <RollingDiscountProgressText {...props} />
    </Box>
  );
}

const FEW_TRIPS = 2;

export function RollingDiscountProgressText({
  rollingDiscountStatus: status,
  showCurrentPercentageText = false,
}: RollingDiscountProgressProps) {
  const { numberOfTrips, minDiscountPercentage, maxDiscountPercentage, tripsRequiredForMaxDiscount } = status;
  return (
    <Box flexDirection="row" justifyContent="space-between" gap={1}>
      <Text variant="xs" color={numberOfTrips <= FEW_TRIPS ? 'ocean' : 'darkGrey'}>
        {`${minDiscountPercentage} %`}
      </Text>
      {showCurrentPercentageText ? (
        <Text variant="xs" fontWeight="bold" color="ocean" textAlign="right" flex={1}>
          {`${rollingDiscountTexts('discount')} ${status.discountPercentage} %`}
        </Text>
      ) : null}
      <Text variant="xs" color={numberOfTrips < tripsRequiredForMaxDiscount ? 'darkGrey' : 'ocean'}>
        {`${maxDiscountPercentage} %`}
      </Text>
    </Box>
  );
}
