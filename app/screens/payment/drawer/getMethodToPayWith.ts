import { type AnyPaymentMethod, isNewCard, isStoredPaymentMethod } from '../api/paymentRecords';

/** Without a method, gift cards pay the whole order. */
export function getMethodToPayWith(method: AnyPaymentMethod | undefined, shouldStoreNewCard: boolean) {
  if (!method) return { paymentType: 'GIFTCARD', shouldStoreCard: false };
  return {
    ...(isStoredPaymentMethod(method) ? { storedPaymentMethodId: method.id } : { paymentType: method.paymentType }),
    shouldStoreCard: isNewCard(method) && shouldStoreNewCard,
  };
}
