import moment from 'moment-timezone';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ChangeDirectionOutline24Icon, HistoryOutline24Icon, LadderfareFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { Authority, type StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { dateIsBeforeStepfareActivation } from '../stepfareDates';
import { stepfareTexts } from '../stepfareTexts';
import { NorrtagLogo } from './NorrtagLogo';
import { StepfareDiscountProgressContent } from './StepfareDiscountProgressContent';
import { StepfareOverviewCardInfoRows } from './StepfareOverviewCardInfoRows';

interface StepfareOverviewCardHeaderProps {
  period: StepfarePeriod;
  periodIsExpired: boolean;
}

interface StepfareOverviewCardProps extends StepfareOverviewCardHeaderProps {
  /** True while the period is being ended. */
  loading: boolean;
  setShowConfirmResetBox: (isShown: boolean) => void;
}

export function StepfareOverviewCard({
  period,
  periodIsExpired,
  loading,
  setShowConfirmResetBox,
}: StepfareOverviewCardProps) {
  const [counted, upcoming] = [period.countedTrips.length, period.upcomingTrips.length];
  const canRestart = !periodIsExpired && !dateIsBeforeStepfareActivation(period, moment()) && upcoming === 0;
  return (
    <Box backgroundColor="white" borderRadius="md" padding={3} gap={3}>
      <StepfareOverviewCardHeader period={period} periodIsExpired={periodIsExpired} />
      <StepfareDiscountProgressContent
        period={period}
        nonRefundableTripsCount={counted}
        totalOrderedTripsCount={counted + upcoming}
        periodIsExpired={periodIsExpired}
      />
      <Box alignSelf="center">
        <StepfareOverviewCardInfoRows
          period={period}
          nonRefundableTripsCount={counted}
          refundableTripsCount={upcoming}
          periodIsExpired={periodIsExpired}
        />
      </Box>
      {canRestart ? (
        <Box alignItems="center">
          <Button
            variant="tertiary"
            size="sm"
            leftIcon={<HistoryOutline24Icon />}
            isLoading={loading}
            isDisabled={!period.belongsToCurrentDevice}
            onPress={() => setShowConfirmResetBox(true)}
          >
            {stepfareTexts('restart_period')}
          </Button>
        </Box>
      ) : null}
    </Box>
  );
}

export function StepfareOverviewCardHeader({ period, periodIsExpired }: StepfareOverviewCardHeaderProps) {
  const { authority, discountDetails, fromName, toName, belongsToCurrentDevice } = period;
  const isGrey = periodIsExpired || !belongsToCurrentDevice;
  const color = isGrey ? 'darkGrey' : 'ocean';
  const level = discountDetails.currentPercentageLevel;
  return (
    <Box alignItems="center" gap={2}>
      {authority === Authority.NORRLAND ? <NorrtagLogo grayscale={periodIsExpired} style={{ width: 102 }} /> : null}
      {level > 0 ? (
        <Box flexDirection="row" alignItems="center" gap={1}>
          <LadderfareFill30Icon color={isGrey ? 'dimGrey' : 'ocean'} />
          <Text variant="md" fontWeight="bold" color={color} flexShrink={1}>
            {stepfareTexts('earned_discount')(level)}
          </Text>
        </Box>
      ) : null}
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" gap={1}>
        <Text variant="md" fontWeight="bold" color={color}>
          {fromName}
        </Text>
        <ChangeDirectionOutline24Icon color={color} />
        <Text variant="md" fontWeight="bold" color={color}>
          {toName}
        </Text>
      </Box>
    </Box>
  );
}
