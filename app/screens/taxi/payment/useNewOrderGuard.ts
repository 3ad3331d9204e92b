import { useState } from 'react';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isPaymentOver, PaymentResponseStatus } from '../../../travel/taxi/taxiPayment';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { askPaymentStatus } from './askPaymentStatus';
import { useCompletePayment } from './useCompletePayment';

/**
 * Before anything leads to another order, the last payment must have ended without a taxi. Else the traveller comes to the
 * taxi that is ordered, or back to the payment that may still become one.
 */
export function useNewOrderGuard() {
  const navigation = useNavigation();
  const { startedPayment, setStartedPayment } = useTaxiContext();
  const completePayment = useCompletePayment();
  const [isAsking, setIsAsking] = useState(false);

  /** Whether another order may begin. */
  const isFreeToOrder = async (offerId?: string): Promise<boolean> => {
    if (!startedPayment || startedPayment.offer.id === offerId) return true;
    setIsAsking(true);
    const answer = await askPaymentStatus(startedPayment.offer.id);
    setIsAsking(false);
    if (!navigation.isFocused()) return false; // somebody else has gone on
    if (answer && isPaymentOver(answer)) {
      setStartedPayment(undefined);
      return true;
    }
    if (answer?.status === PaymentResponseStatus.SUCCESS) completePayment(startedPayment, answer);
    else navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_LOADING, startedPayment, { pop: true });
    return false;
  };
  return { isFreeToOrder, isAsking };
}
