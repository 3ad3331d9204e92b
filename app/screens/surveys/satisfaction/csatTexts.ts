import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const csatTexts = createTextWithBundle({
  how_happy: {
    no: 'Hvor fornøyd er du med Tavo-appen?',
    sv: 'Hur nöjd är du med Tavo-appen?',
    en: 'How would you rate your experience with the Tavo app?',
  },
  submit: { no: 'Send inn', sv: 'Skicka in', en: 'Submit' },
  thank_you: { no: 'Takk for tilbakemeldingen!', sv: 'Tack för din feedback!', en: 'Thank you for your feedback!' },
  hide: { no: 'Skjul boksen', sv: 'Dölj rutan', en: 'Hide box' },
  not_sent: {
    no: 'Vi klarte ikke å sende svaret. Prøv igjen.',
    sv: 'Vi kunde inte skicka svaret. Försök igen.',
    en: 'We couldn’t send your answer. Try again.',
  },
});
