import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const txt = createTextWithBundle({
  ok: { no: 'OK', sv: 'OK', en: 'OK' },
  close: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  error_message: { no: 'Noe gikk galt...', sv: 'Något gick fel...', en: 'Something went wrong...' },
  offline: { no: 'Du er uten nett', sv: 'Du saknar nät', en: 'You are offline' },
  signed_out: { no: 'Du er logget ut', sv: 'Du är utloggad', en: 'You’re logged out' },
  loading: { no: 'Laster', sv: 'Laddar', en: 'Loading' },
});

/** What purchase flows say when the backend gives no message of its own. */
export const errorTxt = createTextWithBundle({
  create_order: {
    no: 'Noe gikk galt da vi skulle lage din ordre. Vennligst prøv igjen.',
    sv: 'Något gick fel när vi skulle spara din order. Vänligen försök igen.',
    en: 'Something went wrong when we tried to create your order. Please try again.',
  },
  update_order: {
    no: 'Noe gikk galt da vi skulle oppdatere din ordre. Vennligst prøv igjen.',
    sv: 'Något gick fel när vi skulle uppdatera din order. Vänligen försök igen.',
    en: 'Something went wrong when we tried to update your order. Please try again.',
  },
  payment: {
    no: 'Noe gikk galt under betaling. Vennligst prøv igjen.',
    sv: 'Något gick fel under betalningen. Vänligen försök igen.',
    en: 'Something went wrong during the payment. Please try again.',
  },
  something_went_wrong: {
    no: 'Noe gikk galt. Vennligst prøv igjen senere.',
    sv: 'Något gick fel. Vänligen försök igen lite senare.',
    en: 'Something went wrong. Please try again later.',
  },
});
