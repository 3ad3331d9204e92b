import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';

export const txt = createTextWithBundle({
  ok: buttonWords.ok,
  close: buttonWords.close,
  error_message: { no: 'Noe gikk galt...', sv: 'Något gick fel...', en: 'Something went wrong...' },
  offline: requestWords.offline,
  signed_out: { no: 'Du er logget ut', sv: 'Du är utloggad', en: 'You’re logged out' },
  loading: requestWords.loading,
});

/** Error texts of purchase flows, for errors without a message from the backend. */
export const errorTxt = createTextWithBundle({
  something_went_wrong: {
    no: 'Noe gikk galt. Vennligst prøv igjen senere.',
    sv: 'Något gick fel. Vänligen försök igen lite senare.',
    en: 'Something went wrong. Please try again later.',
  },
});
