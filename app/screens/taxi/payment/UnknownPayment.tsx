import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';

interface UnknownPaymentProps {
  isAsking: boolean;
  onCheckAgain: () => void;
}

/** Nothing here leads to another order, which could bring a second taxi. At home are the tickets, and soon this taxi. */
export function UnknownPayment({ isAsking, onCheckAgain }: UnknownPaymentProps) {
  const navigation = useNavigation();
  const leave = () => openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  return (
    <UnsuccessfulVippsPayment
      illustration={<InformationOutline24Icon width={60} height={60} />}
      header={taxiPaymentTexts('unknown_header')}
      buttonText={taxiPaymentTexts('check_again')}
      isLoading={isAsking}
      onPress={onCheckAgain}
    >
      <Text variant="sm" textAlign="center">
        {taxiPaymentTexts('unknown_body')}
      </Text>
      <Button variant="tertiary" size="lg" marginTop={4} onPress={leave}>
        {taxiTexts('go_to_home_screen')}
      </Button>
    </UnsuccessfulVippsPayment>
  );
}
