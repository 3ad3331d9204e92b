import { useCallback, useState } from 'react';
import { FlatList } from 'react-native';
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

const viewability = { itemVisiblePercentThreshold: 80 };

interface StepfarePeriodCardListProps {
  stepfarePeriods: StepfarePeriod[];
  fromHomeScreen: boolean;
}

export function StepfarePeriodCardList({ stepfarePeriods, fromHomeScreen }: StepfarePeriodCardListProps) {
  const [visibleIndex, setVisibleIndex] = useState(0);
  const width = useStepfareCardWidth();
  const followVisible = useCallback(({ viewableItems: [first] }: { viewableItems: { index?: number | null }[] }) => {
    if (typeof first?.index === 'number') setVisibleIndex(first.index);
  }, []);
  if (stepfarePeriods.length === 0) return null;
  return (
    <Box>
      <FlatList
        horizontal
        pagingEnabled
        data={stepfarePeriods}
        extraData={visibleIndex}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={viewability}
        onViewableItemsChanged={followVisible}
        renderItem={({ item, index }) => (
          <StepfarePeriodCard period={item} fromHomeScreen={fromHomeScreen} isVisible={index === visibleIndex} />
        )}
      />
      <Dots dotCount={stepfarePeriods.length} activeIndex={visibleIndex} />
    </Box>
  );
}
