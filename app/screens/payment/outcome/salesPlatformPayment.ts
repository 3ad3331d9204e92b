import { capturePaymentEntur, type InitiatePaymentBody, initiatePaymentEntur } from '../api/paymentApi';
import { type InitiatePaymentEnturWithAction, isInitiatePaymentEnturWithAction } from '../api/paymentRecords';
import type { PaymentGateway } from './PaymentGateway';

/** The checkout of the national sales platform: cards, Vipps and gift cards. */
export const salesPlatformPayment: PaymentGateway<InitiatePaymentBody, InitiatePaymentEnturWithAction> = {
  async begin(orderId, body) {
    const answer = await initiatePaymentEntur(orderId, body);
    if (isInitiatePaymentEnturWithAction(answer)) return { action: answer };
    return { takeMoney: () => capturePaymentEntur(orderId) };
  },
};
