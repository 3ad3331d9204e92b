import { type AnyPaymentMethod, isNewCard, isStoredPaymentMethod } from '../api/paymentRecords';

/** Gift cards that pay everything need no other way of paying. */
export function getMethodToPayWith(method: AnyPaymentMethod | undefined, shouldStoreNewCard: boolean) {
  if (!method) return { paymentType: 'GIFTCARD', shouldStoreCard: false };
  return {
    ...(isStoredPaymentMethod(method) ? { storedPaymentMethodId: method.id } : { paymentType: method.paymentType }),
    shouldStoreCard: isNewCard(method) && shouldStoreNewCard,
  };
}
