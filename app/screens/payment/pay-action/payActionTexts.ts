import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { purchaseWords } from '../../../travel/orders/purchaseWords';

export const payActionTexts = createTextWithBundle({
  order: { no: 'Bestill', sv: 'Beställ', en: 'Order' },
  go_to_payment: purchaseWords.go_to_payment,
  initiate_order_failed_generic_message: {
    no: 'Vi fikk ikke fullført bestillingen. Prøv igjen.',
    sv: 'Vi kunde inte slutföra beställningen. Försök igen.',
    en: 'We could not complete the order. Try again.',
  },
});
