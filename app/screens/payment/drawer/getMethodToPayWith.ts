import { type AnyPaymentMethod, isStoredPaymentMethod } from '../api/paymentRecords';

/** Gift cards that pay everything need no other way of paying. */
export function getMethodToPayWith(method: AnyPaymentMethod | undefined) {
  if (!method) return { paymentType: 'GIFTCARD' };
  return isStoredPaymentMethod(method) ? { storedPaymentMethodId: method.id } : { paymentType: method.paymentType };
}
