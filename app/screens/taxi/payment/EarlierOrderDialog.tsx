import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { keepPayment } from '../order/startedPayments';
import { AddressComponent } from '../summary/AddressComponent';
import { SummaryHeader } from '../summary/SummaryHeader';
import { taxiPaymentTexts } from './taxiPaymentTexts';
import { useCompletePayment } from './useCompletePayment';
import type { EarlierOrder, useNewOrderGuard } from './useNewOrderGuard';

/** Shows an unfinished order that must be paid or cancelled first, or a taxi that is already ordered. */
export function EarlierOrderDialog({
  earlierOrder,
  forgetEarlierOrder,
}: Pick<ReturnType<typeof useNewOrderGuard>, 'earlierOrder' | 'forgetEarlierOrder'>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const completePayment = useCompletePayment();
  const [shown, setShown] = useState(earlierOrder); // keeps the text while the dialog closes
  if (earlierOrder && earlierOrder !== shown) setShown(earlierOrder);
  if (!shown) return null;

  const { payment, paidBy } = shown;
  const name = paidBy ? 'earlier_paid' : 'earlier_open';
  const goOn = () => {
    forgetEarlierOrder();
    if (paidBy) return completePayment(payment, paidBy);
    keepPayment(payment); // the loading screen follows this payment again
    navigation.navigate(TaxiStackRoute.TAXI_VIPPS_PAYMENT_LOADING, payment, { pop: true });
  };
  return (
    <DialogBox
      isVisible={isFocused && earlierOrder !== undefined}
      onClose={forgetEarlierOrder}
      header={taxiPaymentTexts(`${name}_header`)}
      text={taxiPaymentTexts(`${name}_body`)}
      primaryButtonText={taxiPaymentTexts(`${name}_button`)}
      onPrimaryButtonPressed={goOn}
    >
      <EarlierRide {...payment} />
    </DialogBox>
  );
}

const EarlierRide = ({ route, pickUpTime, offer }: EarlierOrder['payment']) => (
  <Box marginTop={4} gap={2}>
    <SummaryHeader route={route} />
    <AddressComponent
      pickUpTime={pickUpTime ?? moment()}
      companyName={offer.companyDetails.name}
      offerPriceInOre={offer.amount * 100}
    />
  </Box>
);
