import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Text } from '../../../design-system/Text';
import { buildSettings } from '../../../platform/buildSettings';
import { LeavePaymentButton } from './LeavePaymentButton';
import { PhoneLink } from './PhoneLink';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { UnsuccessfulVippsPayment } from './UnsuccessfulVippsPayment';
import { useIgnoredBackButton } from './useIgnoredBackButton';

/** Shown when the traveller or Vipps has cancelled the payment. Its status is checked again before the next payment. */
export function TaxiVippsPaymentCancelledScreen() {
  const navigation = useNavigation();
  const { header = '' } = useRouteParams<{ header: string }>();
  useIgnoredBackButton();
  return (
    <UnsuccessfulVippsPayment
      backgroundColor="lightGrey"
      header={header}
      buttonText={taxiPaymentTexts('vipps_payment_error_cancel_button_text')}
      onPress={() => navigation.navigate(TaxiStackRoute.TAXI_SELECTION_SCREEN, {}, { pop: true })}
    >
      <Text variant="sm" textAlign="center">
        {taxiPaymentTexts('paymentErrorBody')}
        <PhoneLink phoneNumber={buildSettings.CUSTOMER_SERVICE_PHONE} textDecorationLine="underline">
          {taxiPaymentTexts('vipps')}
        </PhoneLink>
      </Text>
      <LeavePaymentButton />
    </UnsuccessfulVippsPayment>
  );
}
