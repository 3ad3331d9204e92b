import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { EarlierOrderDialog } from './EarlierOrderDialog';
import { PhoneLink } from './PhoneLink';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';
import { useIgnoredBackButton } from './useIgnoredBackButton';
import { useNewOrderGuard } from './useNewOrderGuard';

/** The traveller or Vipps has ended the payment. */
export function TaxiVippsPaymentCancelledScreen() {
  const navigation = useNavigation();
  const { header = '' } = useRouteParams<{ header: string }>();
  const { isFreeToOrder, isAsking, earlierOrder, forgetEarlierOrder } = useNewOrderGuard();
  useIgnoredBackButton();
  const searchAnew = async () => {
    if (await isFreeToOrder()) navigation.navigate(TaxiStackRoute.TAXI_SELECTION_SCREEN, {}, { pop: true });
  };
  return (
    <UnsuccessfulVippsPayment
      backgroundColor="lightGrey"
      header={header}
      buttonText={taxiPaymentTexts('vipps_payment_error_cancel_button_text')}
      isLoading={isAsking}
      onPress={searchAnew}
    >
      <Text variant="sm" textAlign="center">
        {taxiPaymentTexts('paymentErrorBody')}
        <PhoneLink phoneNumber={buildSettings.CUSTOMER_SERVICE_PHONE} textDecorationLine="underline">
          {taxiPaymentTexts('vipps')}
        </PhoneLink>
      </Text>
      <EarlierOrderDialog {...{ earlierOrder, forgetEarlierOrder }} />
    </UnsuccessfulVippsPayment>
  );
}
