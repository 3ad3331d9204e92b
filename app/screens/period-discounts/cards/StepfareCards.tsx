import { Suspense } from 'react';
import { ScrollView, View } from 'react-native';
import { colors } from '../../../components/colors';
import { NEARLY_IN_SIGHT, usePages } from '../../../components/layout/usePages';
import { Dots } from '../../../components/motion/Dots';
import { PulsatingCircle } from '../../../components/motion/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useFreshStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { StepfarePeriodCard } from './StepfarePeriodCard';
import { useStepfareCardWidth } from './useStepfareCardWidth';

/** The cards, or a placeholder while they load. */
export const StepfareCardContainer = ({ fromHomeScreen }: { fromHomeScreen: boolean }) => (
  <Suspense fallback={<SkeletonCard />}>
    <StepfareCards fromHomeScreen={fromHomeScreen} />
  </Suspense>
);

const { XS, SM, MD, LG } = SIZES;
const row = { flexDirection: 'row', justifyContent: 'space-between' } as const;

const SkeletonCard = () => (
  <View
    style={{
      padding: MD,
      borderWidth: 1,
      borderColor: colors.blueGrey20,
      borderRadius: MD,
      backgroundColor: colors.white,
    }}
  >
    <View style={row}>
      <PulsatingCircle style={{ marginRight: XS }} />
      <PulsatingRectangle height={LG} width="40%" />
      <PulsatingRectangle height={LG} width="20%" />
    </View>
    <View style={[row, { marginTop: SM, marginBottom: XS }]}>
      <PulsatingRectangle height={XS} width="20%" />
      <PulsatingRectangle height={XS} width="30%" />
    </View>
    <PulsatingRectangle height={XS} />
    <View style={[row, { marginTop: XS }]}>
      {[1, 2, 3, 4].map((level) => (
        <PulsatingRectangle key={level} height={XS} width="10%" />
      ))}
    </View>
    <View style={[row, { marginTop: XS }]}>
      <PulsatingRectangle height={XS} width="60%" />
    </View>
    <View style={{ alignItems: 'center', marginTop: XS }}>
      <PulsatingRectangle height={MD} width="80%" />
    </View>
  </View>
);

/** The traveller's running periods: one card, or a row of them. */
export function StepfareCards({ fromHomeScreen }: { fromHomeScreen: boolean }) {
  const stepfarePeriods = useFreshStepfarePeriods('ACTIVE');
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
