import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { CalendarOutline18Icon, LadderfareOutline18Icon, PersonOutline18Icon } from '../../../design-system/icons';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { getFormattedUserTypeText } from '../getFormattedUserTypeText';
import { IconRow } from '../IconRow';
import { ProgressDotRefundable } from '../progress/ProgressDot';
import { stepfareTexts } from '../stepfareTexts';
import { getNextLevelText } from './stepfareLevels';

interface StepfareOverviewCardInfoRowsProps {
  period: StepfarePeriod;
  nonRefundableTripsCount: number;
  refundableTripsCount: number;
  periodIsExpired: boolean;
}

export function StepfareOverviewCardInfoRows({
  period,
  nonRefundableTripsCount: counted,
  refundableTripsCount: upcoming,
  periodIsExpired,
}: StepfareOverviewCardInfoRowsProps) {
  const nextLevel = getNextLevelText(period, counted, upcoming, useIsAppRegionSweden());
  const color = periodIsExpired || !period.belongsToCurrentDevice ? 'osloGrey' : 'ocean';
  const countedText = counted === 1 ? stepfareTexts('completed_trip') : stepfareTexts('completed_trips').toLowerCase();
  const end = getFormattedDate(moment(period.endDate), DateFormat.DateTime);
  return (
    <Box gap={1}>
      <IconRow icon={<Box width={12} height={12} borderRadius="xs" backgroundColor={color} />}>
        {`${counted} ${countedText}`}
      </IconRow>
      {upcoming > 0 ? (
        <IconRow icon={<ProgressDotRefundable size="lg" />}>
          {`${upcoming} ${stepfareTexts(upcoming === 1 ? 'upcoming_trip' : 'upcoming_trips')}`}
        </IconRow>
      ) : null}
      {nextLevel && !periodIsExpired ? (
        <IconRow icon={<LadderfareOutline18Icon color={color} />}>{nextLevel}</IconRow>
      ) : null}
      <IconRow icon={<CalendarOutline18Icon color={color} />}>
        {`${stepfareTexts(periodIsExpired ? 'expired' : 'valid_until')} ${end}`}
      </IconRow>
      <IconRow icon={<PersonOutline18Icon color={color} />}>{getFormattedUserTypeText(period.userType)}</IconRow>
    </Box>
  );
}
