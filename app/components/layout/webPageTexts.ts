import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const webPageTexts = createTextWithBundle({
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
});
