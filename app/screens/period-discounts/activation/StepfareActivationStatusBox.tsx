import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { LadderfareFill30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { stepfareTexts } from '../stepfareTexts';

interface StepfareActivationStatusBoxProps {
  stepfareCurrentPercentageLevel: number;
  isStepfarePeriodExpired: boolean;
  stepfarePeriod: StepfarePeriod;
}

/** The discount that the traveller has reached so far. */
export function StepfareActivationStatusBox({
  stepfareCurrentPercentageLevel: level,
  isStepfarePeriodExpired: isExpired,
  stepfarePeriod,
}: StepfareActivationStatusBoxProps) {
  const isSweden = useIsAppRegionSweden();
  return (
    <Box
      flexDirection="row"
      gap={2}
      padding={3}
      borderRadius="md"
      borderStyle="solid"
      borderColor="lightBlue"
      borderWidth={isExpired ? 0 : 1}
      backgroundColor={isExpired ? 'platinum' : 'white'}
    >
      <LadderfareFill30Icon color={isExpired ? 'dimGrey' : 'ocean'} />
      <Box flex={1} gap={1}>
        {isExpired ? (
          <Text variant="sm">{stepfareTexts('expired_period')}</Text>
        ) : (
          <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center" gap={1}>
            <Text variant="sm" fontWeight="bold" flexShrink={1}>
              {stepfareTexts('stepfare_discount')}
            </Text>
            <Badge colorScheme="light-blue">{`${level} %`}</Badge>
          </Box>
        )}
        {isSweden && !isExpired ? (
          <Text variant="sm">{stepfareTexts('activation_and_info_box_sweden_ends_notice')}</Text>
        ) : null}
        <CheckAgreementLink period={stepfarePeriod} />
      </Box>
    </Box>
  );
}

function CheckAgreementLink({ period }: { period: StepfarePeriod }) {
  const navigation = useNavigation();
  const openOverview = () =>
    navigation.navigate(MainAppRoute.TICKETS_STACK, {
      screen: TicketsStackRoute.STEPFARE_OVERVIEW,
      params: { period },
    });
  return (
    <Link variant="secondary" size="sm" onPress={openOverview}>
      {stepfareTexts('check_agreement_status_stepfare')}
    </Link>
  );
}
