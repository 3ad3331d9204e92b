import { FlatList } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { StepfarePeriodCard } from './StepfarePeriodCard';

/** The traveller's running periods among the trips to come, the others among those that are over. */
export function LadderfareList({ showExpired = false }: { showExpired?: boolean }) {
  const { stepfarePeriods } = useStepfarePeriods(showExpired ? 'EXPIRED' : 'ACTIVE');
  return (
    <FlatList
      data={stepfarePeriods}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StepfarePeriodCard period={item} hideLabel />}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEnabled={false}
    />
  );
}

const Gap = () => <Box height={18} />;
