import type { CurrencyAmountWithoutTax } from '../../core/formatting/Currency';
import { getAmountFromOereWithCurrency, getPriceString } from '../../core/formatting/money';
import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { capitalize } from '../../core/texts/textCase';
import { OrderKind, type OrderToPay } from '../../travel/orders/keptOrders';
import { type AnyPaymentMethod, isNewCard, isStoredPaymentMethod } from './api/paymentRecords';
import { paymentEvents } from './methods/paymentEvents';
import { paymentTexts } from './paymentTexts';

export const paymentMethodTexts = createTextWithBundle({
  selected_payment_method: { no: 'Valgt betalingsmåte', sv: 'Valt betalsätt', en: 'Selected payment method' },
  change_payment_method: { no: 'Endre betalingsmåte', sv: 'Ändra betalsätt', en: 'Change payment method' },
  change: buttonWords.change,
  store_new_card: {
    no: 'Lagre kortet til neste gang',
    sv: 'Spara kortet till nästa gång',
    en: 'Save the card for next time',
  },
  pay: { no: 'Betal', sv: 'Betala', en: 'Pay' },
  /** Spoken: the four digits that tell one card from another. */
  card_ending_in: {
    no: (digits: string) => `kort som slutter på ${digits}`,
    sv: (digits: string) => `kort som slutar på ${digits}`,
    en: (digits: string) => `card ending in ${digits}`,
  },
  position: {
    no: (position: string, count: string) => `${position} av ${count}`,
    sv: (position: string, count: string) => `${position} av ${count}`,
    en: (position: string, count: string) => `${position} of ${count}`,
  },
});

/**
 * The label of a pay button that names the amount. In Sweden, the steps of a journey say "149 SEK", but those of other
 * tickets "950 kr".
 */
export function getPayAmountText(
  amount: CurrencyAmountWithoutTax,
  kind: OrderToPay['kind'] = OrderKind.JOURNEY,
): string {
  const price =
    kind === OrderKind.JOURNEY
      ? getPriceString(amount, true)
      : getAmountFromOereWithCurrency(amount.value, amount.currency);
  return `${paymentMethodTexts('pay')} ${price}`;
}

/** The label of a pay button that names the method. */
export const getPayWithText = (method?: AnyPaymentMethod): string => {
  if (!method) return paymentMethodTexts('pay');
  return `${paymentTexts('pay_with')} ${isNewCard(method) ? paymentTexts('card') : capitalize(method.name)}`;
};

/** `position` (from 0) and `count` are for methods in a list. */
export function getPaymentMethodAccessibilityLabel(
  method: AnyPaymentMethod,
  position?: number,
  count?: number,
): string {
  const name = isNewCard(method) ? paymentTexts('new_payment_card') : capitalize(method.name);
  const card = isStoredPaymentMethod(method)
    ? paymentMethodTexts('card_ending_in')(method.lastFour.split('').join(' '))
    : '';
  const place = position === undefined ? '' : paymentMethodTexts('position')(String(position + 1), String(count));
  return [name, card, place].filter(Boolean).join(', ');
}

/** Equal for two entries exactly when they are the same method. */
export const getPaymentMethodsId = (method: AnyPaymentMethod): string =>
  isStoredPaymentMethod(method) ? `stored ${method.id}` : `offered ${method.paymentType} ${method.name}`;

export const logSelectedPaymentMethodToAnalytics = (method: AnyPaymentMethod): void =>
  paymentEvents.PAYMENT_METHOD_SELECTED({
    paymentType: isStoredPaymentMethod(method) ? 'STORED_CARD' : method.paymentType,
  });
