import { FlatList } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useFreshStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { StepfarePeriodCard } from './StepfarePeriodCard';

/** The traveller's discount periods: the active ones among upcoming trips, the expired ones among past trips. */
export function LadderfareList({ showExpired = false }: { showExpired?: boolean }) {
  const stepfarePeriods = useFreshStepfarePeriods(showExpired ? 'EXPIRED' : 'ACTIVE');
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
