import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const ratingTexts = createTextWithBundle({
  not_sent: {
    no: 'Vi fikk ikke bekreftet at vurderingen ble sendt. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att omdömet skickades. Försök igen.',
    en: 'We couldn’t confirm that your rating was sent. Try again.',
  },
  not_loaded: {
    no: 'Vi fikk ikke hentet turen din.',
    sv: 'Vi kunde inte hämta din resa.',
    en: 'We couldn’t fetch your ride.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
});
