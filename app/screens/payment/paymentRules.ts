import { type AnyPaymentMethod, isNewCard, isVipps } from './api/paymentRecords';

export const paymentRules = {
  /** Whether "Save this card" is chosen beforehand. */
  isNewCardSaved: false,
};

/** The method used last or the primary card comes first, since the checkout chooses the first one; a new card last. */
export function sortMethods(methods: AnyPaymentMethod[], isVippsFirst: boolean): AnyPaymentMethod[] {
  const isFirst = (method: AnyPaymentMethod) =>
    isVippsFirst ? isVipps(method) : 'primary' in method && method.primary === true;
  const rank = (method: AnyPaymentMethod) => (isNewCard(method) ? 2 : isFirst(method) ? 0 : 1);
  return [...methods].sort((one, other) => rank(one) - rank(other));
}
