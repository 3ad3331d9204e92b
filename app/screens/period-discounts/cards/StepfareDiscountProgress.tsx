import moment from 'moment-timezone';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { getFormattedUserTypeText } from '../getFormattedUserTypeText';
import { StepfareDiscountProgressContent } from '../overview/StepfareDiscountProgressContent';
import { ProgressDotRefundable } from '../progress/ProgressDot';
import {
  getFormatedStepfareStartDateAndHour,
  getFormattedStepfareStartHour,
  isStepfarePeriodExpiredAtDate,
  isStepfareStartDateToday,
  todayIsBeforeStepfareActivation,
} from '../stepfareDates';
import { stepfareTexts } from '../stepfareTexts';
import { getStepfareTimeRemainingText } from './getStepfareTimeRemainingText';

function getStatusText(period: StepfarePeriod): string {
  if (todayIsBeforeStepfareActivation(period)) {
    const getStart = isStepfareStartDateToday(period)
      ? getFormattedStepfareStartHour
      : getFormatedStepfareStartDateAndHour;
    return `${stepfareTexts('begins')} ${getStart(period)}`;
  }
  if (isStepfarePeriodExpiredAtDate(period, moment())) return stepfareTexts('expired');
  return getStepfareTimeRemainingText(period);
}

/** The card's progress in one sentence for screen readers. */
function describeStepfareProgress(period: StepfarePeriod): string {
  const { fromName, toName, userType, discountDetails, countedTrips, upcomingTrips } = period;
  return `${[
    getFromAndToText({ from: fromName, to: toName }),
    getFormattedUserTypeText(userType),
    `${stepfareTexts('discount_level')}: ${discountDetails.currentPercentageLevel} %`,
    `${countedTrips.length} ${stepfareTexts('completed_trips')}`,
    `${upcomingTrips.length} ${stepfareTexts('upcoming_trips')}`,
    getStatusText(period),
  ].join('. ')}.`;
}

export function StepfareDiscountProgress({ period }: { period: StepfarePeriod }) {
  useRerenderEvery(60_000);
  const counted = period.countedTrips.length;
  const total = counted + period.upcomingTrips.length;
  return (
    <Box accessible accessibilityRole="text" accessibilityLabel={describeStepfareProgress(period)}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" marginBottom={1}>
        <Text variant="xs">{`${stepfareTexts('trips_with_count')(total)} `}</Text>
        <Text variant="xs">{getStatusText(period)}</Text>
      </Box>
      <StepfareDiscountProgressContent
        period={period}
        nonRefundableTripsCount={counted}
        totalOrderedTripsCount={total}
        periodIsExpired={isStepfarePeriodExpiredAtDate(period, moment())}
      />
    </Box>
  );
}

/** Explains the rings of the bar. */
export const StepfareDiscountProgressRefundableText = ({ period }: { period: StepfarePeriod }) =>
  period.upcomingTrips.length > 0 ? (
    <Box flexDirection="row" alignItems="center" gap={1} paddingTop={1}>
      <ProgressDotRefundable />
      <Text variant="xs" color="dimGrey" flexShrink={1}>
        {stepfareTexts('refundable_trip_dot_info')}
      </Text>
    </Box>
  ) : null;
