import { ScrollView } from 'react-native';
import { NEARLY_IN_SIGHT, usePages } from '../../../components/layout/usePages';
import { Dots } from '../../../components/motion/Dots';
import { Box } from '../../../design-system/Box';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { StepfarePeriodCard } from './StepfarePeriodCard';
import { useStepfareCardWidth } from './useStepfareCardWidth';

/** The traveller's running periods: one card, or a row of them. */
export function StepfareCards({ fromHomeScreen }: { fromHomeScreen: boolean }) {
  const { stepfarePeriods } = useStepfarePeriods('ACTIVE');
  const [first, ...others] = stepfarePeriods;
  if (!first) return null;
  return others.length > 0 ? (
    <StepfarePeriodCardList stepfarePeriods={stepfarePeriods} fromHomeScreen={fromHomeScreen} />
  ) : (
    <StepfarePeriodCard period={first} fromHomeScreen={fromHomeScreen} />
  );
}

interface StepfarePeriodCardListProps {
  stepfarePeriods: StepfarePeriod[];
  fromHomeScreen: boolean;
}

export function StepfarePeriodCardList({ stepfarePeriods, fromHomeScreen }: StepfarePeriodCardListProps) {
  const { pager, index: visibleIndex, onScroll } = usePages(useStepfareCardWidth(), NEARLY_IN_SIGHT);
  if (stepfarePeriods.length === 0) return null;
  return (
    <Box>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
      >
        {stepfarePeriods.map((period, index) => (
          <StepfarePeriodCard
            key={period.id}
            period={period}
            fromHomeScreen={fromHomeScreen}
            isVisible={index === visibleIndex}
          />
        ))}
      </ScrollView>
      <Dots dotCount={stepfarePeriods.length} activeIndex={visibleIndex} />
    </Box>
  );
}
