import type { ReactElement } from 'react';
import { CardLink } from '../../../components/buttons/CardLink';
import { DiscountAgreementsStackRoute } from '../../../core/navigation/routes/DiscountAgreementsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { getCardStyles } from '../../../design-system/base/cardStyles';
import { PressArea } from '../../../design-system/base/PressArea';
import { LadderfareFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { useRollingDiscountStatus } from '../../../travel/period-discounts/rollingDiscountState';
import type {
  RollingDiscountStatus,
  RollingDiscountType,
} from '../../../travel/period-discounts/rollingDiscountStatus';
import { CompletedTripsWithCount } from './CompletedTripsWithCount';
import { RollingDiscountProgressDots } from './RollingDiscountProgressDots';
import { rollingDiscountCardTexts } from './rollingDiscountTexts';
import { SkyssDiscountNudgeWizard } from './SkyssDiscountNudgeWizard';
import { ReisZoneExpressPuchase, SkyssDiscountZoneExpressPuchase } from './ZoneExpressPurchase';

const ReisHomeScreenContainer = () => <HomeScreenCard rollingDiscountType="REIS" />;
const SkyssDiscountHomeScreenContainer = () => <HomeScreenCard rollingDiscountType="SKYSS" />;

export { ReisHomeScreenContainer, SkyssDiscountHomeScreenContainer };

/** The home screen only shows a discount after its first trip. */
function HomeScreenCard({ rollingDiscountType }: { rollingDiscountType: RollingDiscountType }) {
  const { hasRollingDiscountInSession } = useRollingDiscountStatus(rollingDiscountType);
  return hasRollingDiscountInSession ? (
    <RollingDiscountCardWithPlaceholder rollingDiscountType={rollingDiscountType} fromHomeScreen />
  ) : null;
}

interface RollingDiscountCardWithPlaceholderProps {
  rollingDiscountType: RollingDiscountType;
  fromHomeScreen?: boolean;
}

/** A paused discount shows even without trips. */
export function RollingDiscountCardWithPlaceholder({
  rollingDiscountType,
  fromHomeScreen = false,
}: RollingDiscountCardWithPlaceholderProps) {
  const { rollingDiscountStatus: status } = useRollingDiscountStatus(rollingDiscountType);
  if (!status || (status.numberOfTrips === 0 && !status.isPaused)) return null;
  const ExpressPurchase = rollingDiscountType === 'REIS' ? ReisZoneExpressPuchase : SkyssDiscountZoneExpressPuchase;
  return (
    <RollingDiscountCard
      rollingDiscountStatus={status}
      homeScreenExpressPurchaseButton={fromHomeScreen ? <ExpressPurchase /> : undefined}
    />
  );
}

interface RollingDiscountCardProps {
  rollingDiscountStatus: RollingDiscountStatus;
  /** Shown below the card's content, outside the area that opens the overview. */
  homeScreenExpressPurchaseButton?: ReactElement | undefined;
}

export function RollingDiscountCard({
  rollingDiscountStatus: status,
  homeScreenExpressPurchaseButton,
}: RollingDiscountCardProps) {
  const navigation = useNavigation();
  const type = status.discountType as RollingDiscountType;
  const text = rollingDiscountCardTexts[type];
  const openOverview = () =>
    type === 'REIS'
      ? navigation.navigate(DiscountAgreementsStackRoute.VOVAV_REIS_OVERVIEW, { reisStatus: status })
      : navigation.navigate(DiscountAgreementsStackRoute.SKYSS_DISCOUNT_OVERVIEW, { skyssDiscountStatus: status });
  return (
    <BaseCard
      {...getCardStyles({ variant: 'floating', isPressed: false, isDisabled: false }).container}
      style={{ zIndex: 1 }}
    >
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={`${text('program_title')}. ${text('overview')}`}
        onPress={openOverview}
        feedback="dim"
        radius="sm"
      >
        <Box flexDirection="row" gap={2} paddingBottom={2}>
          <LadderfareFill30Icon color="ocean" />
          <Box flex={1} flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center">
            <Text variant="md" fontWeight="bold">
              {text('program_title')}
            </Text>
            <CardLink>{text('overview')}</CardLink>
          </Box>
        </Box>
      </PressArea>
      {/* For touch only. Screen readers and keyboards use the header above. */}
      <PressArea accessible={false} onPress={openOverview} feedback="dim" radius="sm">
        <RollingDiscountProgressDots rollingDiscountStatus={status} showCurrentPercentageText />
        <CompletedTripsWithCount numberOfTrips={status.numberOfTrips} rollingDiscountType={type} />
      </PressArea>
      {homeScreenExpressPurchaseButton && type === 'SKYSS' ? <SkyssDiscountNudgeWizard /> : null}
      {homeScreenExpressPurchaseButton}
    </BaseCard>
  );
}
