import moment from 'moment-timezone';
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useLoadable } from '../../../core/state/useLoadable';
import { ContentLoader } from '../../../design-system/ContentLoader';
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

/** All discounts that a traveller has earned. If one of them can't be loaded, the others still show. */
export function DiscountAgreementsOverviewScreen() {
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
    <Page
      padding={3}
      gap={1}
      // No spinner, because the loader replaces the cards.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
    >
      {isRefreshing ? (
        <ContentLoader flex={1} justifyContent="center" />
      ) : isEmpty ? (
        <DiscountAgreementsEmptyStateView updated={updated} />
      ) : (
        <>
          {hasFailed ? (
            <LoadFailure message={discountAgreementsTexts('not_loaded')} onRetry={retry} marginBottom={2} />
          ) : null}
          <StepfareCards fromHomeScreen />
          <RollingDiscountCardWithPlaceholder rollingDiscountType="REIS" />
          <RollingDiscountCardWithPlaceholder rollingDiscountType="SKYSS" />
        </>
      )}
    </Page>
  );
}
