import { View } from 'react-native';
import { PaymentAction } from '../api/paymentRecords';
import type { VippsPayment } from './followVippsPayment';
import { RedirectPayment } from './RedirectPayment';
import { VippsPaymentContainer } from './VippsPaymentContainer';

/** The part of a payment that happens in another app or on a web page. */
export const PerformAction = ({ action, ...payment }: VippsPayment & { action: string }) => (
  <View style={{ flex: 1 }}>
    {action === PaymentAction.APP_SWITCH ? <VippsPaymentContainer {...payment} /> : null}
    {action === PaymentAction.REDIRECT ? <RedirectPayment {...payment} /> : null}
  </View>
);
