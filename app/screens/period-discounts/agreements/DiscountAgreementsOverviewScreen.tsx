import moment from 'moment-timezone';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useLoadable } from '../../../core/state/useLoadable';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import {
  getRollingDiscountStatusSelector,
  useReloadRollingDiscountStatus,
} from '../../../travel/period-discounts/rollingDiscountState';
import { RollingDiscountTypes } from '../../../travel/period-discounts/rollingDiscountStatus';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { StepfareCards } from '../cards/StepfareCards';
import { RollingDiscountCardWithPlaceholder } from '../rolling/RollingDiscountCard';
import { DiscountAgreementsEmptyStateView } from './DiscountAgreementsEmptyStateView';
import { discountAgreementsTexts } from './discountAgreementsTexts';

/** All discounts that a traveller has earned. What can't be loaded takes nothing away from the others. */
export function DiscountAgreementsOverviewScreen() {
  const { spacing } = useTheme();
  const { stepfarePeriods, reloadPeriods, isStepfarePreiodsLoading, hasErrorFetchingPeriods } =
    useStepfarePeriods('ACTIVE');
  const rolling = useLoadable(getRollingDiscountStatusSelector);
  const reloadRolling = useReloadRollingDiscountStatus();
  const reloadRollingAtOnce = useReloadRollingDiscountStatus(true);
  const [updated, setUpdated] = useState('');

  const isRefreshing = isStepfarePreiodsLoading || rolling.state === 'loading';
  const hasFailed = hasErrorFetchingPeriods || rolling.state === 'hasError';
  const hasRolling =
    rolling.state === 'hasValue' &&
    rolling.contents.some(
      ({ discountType, numberOfTrips, isPaused }) =>
        RollingDiscountTypes.some((type) => type === discountType) && (numberOfTrips > 0 || isPaused),
    );
  const isEmpty = !hasFailed && !hasRolling && stepfarePeriods.length === 0;
  const retry = () => {
    void reloadPeriods();
    reloadRollingAtOnce();
  };
  const refresh = () => {
    void reloadPeriods();
    reloadRolling();
    setUpdated(getFormattedDate(moment(), DateFormat.WeekdayDateTimeForTables));
  };
  return (
    <ScrollView
      // The loader takes the place of the cards, also after a pull.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      contentContainerStyle={{ flexGrow: 1, paddingVertical: spacing[3] }}
    >
      {isRefreshing ? (
        <ContentLoader flex={1} justifyContent="center" />
      ) : isEmpty ? (
        <DiscountAgreementsEmptyStateView updated={updated} />
      ) : (
        <SafeAreaBox safeEdges={['left', 'right', 'bottom']}>
          <Box paddingHorizontal={3} style={[contentWidth, { gap: spacing[1] }]}>
            {hasFailed ? (
              <LoadFailure message={discountAgreementsTexts('not_loaded')} onRetry={retry} marginBottom={2} />
            ) : null}
            <StepfareCards fromHomeScreen />
            <RollingDiscountCardWithPlaceholder rollingDiscountType="REIS" />
            <RollingDiscountCardWithPlaceholder rollingDiscountType="SKYSS" />
          </Box>
        </SafeAreaBox>
      )}
    </ScrollView>
  );
}
