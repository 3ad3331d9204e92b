import { View } from 'react-native';
import { Box } from '../../../design-system/Box';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';
import type { DiscountLevel, StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useLastLevelWidth } from './StepfareDiscountProgressDots';
import { getLabelWidths } from './stepfareLevels';

interface StepfareDiscountPercentageContainerProps {
  period: StepfarePeriod;
  periodIsExpired: boolean;
}

/** The discount of each level, below its trips. */
export function StepfareDiscountPercentageContainer({
  period: { discountDetails },
  periodIsExpired,
}: StepfareDiscountPercentageContainerProps) {
  const { discountLevels, currentPercentageLevel } = discountDetails;
  const label = (discountLevel: DiscountLevel | undefined) => (
    <StepfareDiscountPercentage
      discountLevel={discountLevel}
      currentPercentageLevel={currentPercentageLevel}
      periodIsExpired={periodIsExpired}
    />
  );
  return (
    <Box flexDirection="row">
      <Box flex={1} flexDirection="row">
        {getLabelWidths(discountLevels).map((width, index) => (
          <View
            key={discountLevels[index]?.prerequisiteNumberOfTrips}
            style={{ width: `${width}%`, alignItems: 'center' }}
          >
            {label(discountLevels[index])}
          </View>
        ))}
      </Box>
      <Box width={useLastLevelWidth()} alignItems="flex-end">
        {label(discountLevels.at(-1))}
      </Box>
    </Box>
  );
}

interface StepfareDiscountPercentageProps {
  discountLevel: DiscountLevel | undefined;
  currentPercentageLevel: number;
  periodIsExpired: boolean;
}

export function StepfareDiscountPercentage({
  discountLevel,
  currentPercentageLevel,
  periodIsExpired,
}: StepfareDiscountPercentageProps) {
  if (!discountLevel) return null;
  const { percentageLevel } = discountLevel;
  const isCurrent = percentageLevel === currentPercentageLevel && !periodIsExpired;
  return (
    <Text
      variant="xs"
      maxFontSizeMultiplier={LARGEST_IN_BAR}
      fontWeight={isCurrent ? 'bold' : 'normal'}
      color={isCurrent ? 'darkBlue' : 'dimGrey'}
      aria-hidden
      importantForAccessibility="no"
    >
      {percentageLevel === 0 ? '0 %' : `-${percentageLevel} %`}
    </Text>
  );
}
