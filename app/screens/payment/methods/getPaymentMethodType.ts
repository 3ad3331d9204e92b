interface PaymentCard {
  maskedIdentifier?: string | null;
  paymentType?: string;
}

export function getPaymentMethodType({ maskedIdentifier, paymentType }: PaymentCard) {
  if (maskedIdentifier) return 'CARD';
  if (paymentType === 'CARD') return 'NEW-CARD';
  return paymentType === 'VIPPS' ? 'VIPPS' : undefined;
}
