import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { capitalize } from '../../../core/texts/textCase';
import { type AnyPaymentMethod, isNewCard, isStoredPaymentMethod } from '../api/paymentRecords';
import { paymentTexts } from '../paymentTexts';
import { paymentEvents } from './paymentEvents';

/** The label of a pay button that names the amount. */
export const getPayAmountText = ({ value, currency }: CurrencyAmountWithoutTax): string =>
  `${paymentTexts('pay')} ${getAmountFromOereWithCurrency(value, currency)}`;

/** The label of a pay button that names the method. */
export const getPayWithText = (method?: AnyPaymentMethod): string => {
  if (!method) return paymentTexts('pay');
  return `${paymentTexts('pay_with')} ${isNewCard(method) ? paymentTexts('card') : capitalize(method.name)}`;
};

/** Lists give the position, from 0, and the count. */
export function getPaymentMethodAccessibilityLabel(
  method: AnyPaymentMethod,
  position?: number,
  count?: number,
): string {
  const name = isNewCard(method) ? paymentTexts('new_payment_card') : capitalize(method.name);
  const card = isStoredPaymentMethod(method) ? paymentTexts('card_ending_in')(method.lastFour.split('').join(' ')) : '';
  const place = position === undefined ? '' : paymentTexts('position')(String(position + 1), String(count));
  return [name, card, place].filter(Boolean).join(', ');
}

/** Equal for two entries exactly when they are the same method. */
export const getPaymentMethodsId = (method: AnyPaymentMethod): string =>
  isStoredPaymentMethod(method) ? `stored ${method.id}` : `offered ${method.paymentType} ${method.name}`;

export const logSelectedPaymentMethodToAnalytics = (method: AnyPaymentMethod): void =>
  paymentEvents.PAYMENT_METHOD_SELECTED({
    paymentType: isStoredPaymentMethod(method) ? 'STORED_CARD' : method.paymentType,
  });
