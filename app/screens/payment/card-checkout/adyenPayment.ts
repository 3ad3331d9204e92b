import { type AdyenPaymentAction, type ExtendedPaymentResponse, ResultCode } from '../api/adyenRecords';
import { performPayment, performPaymentDetails } from '../api/paymentApi';
import type { PaymentGateway, PaymentStep } from '../outcome/PaymentGateway';
import { getRefusalReasonTextCode } from './getRefusalReasonTextCode';
import { paymentModalTexts } from './paymentModalTexts';

/** Payment data from the SDK, in the form that the backend expects. */
type SdkData = Record<string, unknown>;

function toStep({ resultCode, action, refusalReasonCode }: ExtendedPaymentResponse): PaymentStep<AdyenPaymentAction> {
  if (action) return { action };
  const message = paymentModalTexts(getRefusalReasonTextCode(refusalReasonCode));
  switch (resultCode) {
    case ResultCode.AUTHORISED:
      return { end: 'success' };
    case ResultCode.RECEIVED:
    case ResultCode.PENDING:
      return { end: 'pending', message };
    case ResultCode.CANCELLED:
      return { end: 'refusal', message: paymentModalTexts('payment_cancelled') };
    case ResultCode.REFUSED:
    case ResultCode.ERROR:
      return { end: 'refusal', message };
    default:
      return { end: 'unclear' };
  }
}

/** The checkout for cards and Swish. */
export const adyenPayment: PaymentGateway<SdkData, AdyenPaymentAction, SdkData> = {
  begin: async (orderId, paymentData) => toStep(await performPayment(paymentData, orderId)),
  goOn: async (orderId, details) => toStep(await performPaymentDetails(details, orderId)),
  isRepeating: true,
};
