import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const ratingTexts = createTextWithBundle({
  not_sent: {
    no: 'Vurderingen ble ikke sendt. Prøv igjen.',
    sv: 'Omdömet skickades inte. Försök igen.',
    en: 'Your rating wasn’t sent. Try again.',
  },
  not_loaded: {
    no: 'Vi fikk ikke hentet turen din.',
    sv: 'Vi kunde inte hämta din resa.',
    en: 'We couldn’t fetch your ride.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
});
