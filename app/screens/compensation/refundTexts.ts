import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const refundTexts = createTextWithBundle({
  refund_has_sunk: {
    no: 'Du får mindre tilbake nå enn for litt siden. Se på summen før du avbestiller.',
    sv: 'Du får mindre tillbaka nu än för en stund sedan. Se på summan innan du avbokar.',
    en: 'You now get less back than a while ago. Check the sum before you cancel.',
  },
});
