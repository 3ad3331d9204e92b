import { CardLink } from '../../../components/buttons/CardLink';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Badge } from '../../../design-system/Badge';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { getCardStyles } from '../../../design-system/base/cardStyles';
import { PressArea } from '../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { ChangeDirectionOutline18Icon, LadderfareFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { getFormattedUserTypeText } from '../getFormattedUserTypeText';
import { StepfareTransferPeriodButton } from '../overview/StepfareTransferPeriodButton';
import { StepfareRebuyButton } from '../rebuy/StepfareRebuyButton';
import { stepfareTexts } from '../stepfareTexts';
import { StepfareDiscountProgress, StepfareDiscountProgressRefundableText } from './StepfareDiscountProgress';
import { useStepfareCardWidth } from './useStepfareCardWidth';

const analyticsEvents = createAnalyticsEvents('LADDERFARE_BUTTON_MY_TRIPS');

interface StepfarePeriodCardProps {
  period: StepfarePeriod;
  hideLabel?: boolean;
  fromHomeScreen?: boolean;
  /** Whether this card is on screen. In a row, only that one shows its buttons. */
  isVisible?: boolean;
}

/** The summary of a period. The card opens the overview, with separate buttons below for everything else. */
export function StepfarePeriodCard({
  period,
  hideLabel = false,
  fromHomeScreen = false,
  isVisible = true,
}: StepfarePeriodCardProps) {
  const navigation = useNavigation();
  const { fromName, toName, userType, belongsToCurrentDevice, expired } = period;
  const isGrey = expired || !belongsToCurrentDevice;
  const openOverview = () => {
    navigation.navigate(MainAppRoute.TICKETS_STACK, {
      screen: TicketsStackRoute.STEPFARE_OVERVIEW,
      params: { period },
    });
    analyticsEvents.LADDERFARE_BUTTON_MY_TRIPS();
  };
  return (
    <BaseCard
      {...getCardStyles({ variant: 'floating', isPressed: false, isDisabled: false }).container}
      width={useStepfareCardWidth()}
    >
      {fromHomeScreen || hideLabel ? null : (
        <Badge variant="outline" colorScheme={isGrey ? 'grey' : 'white'} position="absolute" top={-30} left={0}>
          {stepfareTexts('ladderfare_period')}
        </Badge>
      )}
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={stepfareTexts('ladderfare_button_accessibility_label')(
          getFromAndToText({ from: fromName, to: toName }),
          getFormattedUserTypeText(userType),
        )}
        onPress={openOverview}
        feedback="dim"
        radius="sm"
      >
        <Head period={period} isGrey={isGrey} />
      </PressArea>
      {/* For touch only. Screen readers and keyboards use the header above. */}
      <PressArea accessible={false} onPress={openOverview} feedback="dim" radius="sm">
        <StepfareDiscountProgress period={period} />
      </PressArea>
      <ExpandableBox isExpanded={fromHomeScreen && isVisible && belongsToCurrentDevice}>
        <StepfareDiscountProgressRefundableText period={period} />
        <StepfareRebuyButton period={period} />
      </ExpandableBox>
      <ExpandableBox isExpanded={isVisible && !belongsToCurrentDevice && !expired}>
        <Box paddingTop={2}>
          <StepfareTransferPeriodButton period={period} />
        </Box>
      </ExpandableBox>
    </BaseCard>
  );
}

const Head = ({ period: { fromName, toName }, isGrey }: { period: StepfarePeriod; isGrey: boolean }) => (
  <Box flexDirection="row" gap={2} paddingBottom={2}>
    <LadderfareFill30Icon color={isGrey ? 'dimGrey' : 'ocean'} />
    <Box flex={1}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center">
        <Text variant="md" fontWeight="bold" accessibilityLabel={stepfareTexts('your_ladderfare_agreement')}>
          {stepfareTexts('ladderfare')}
        </Text>
        <CardLink>{stepfareTexts('overview')}</CardLink>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
        <Text variant="sm">{fromName}</Text>
        <ChangeDirectionOutline18Icon />
        <Text variant="sm">{toName}</Text>
      </Box>
    </Box>
  </Box>
);
