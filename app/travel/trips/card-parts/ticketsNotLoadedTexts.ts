import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const ticketsNotLoadedTexts = createTextWithBundle({
  others: {
    no: 'Har du flere billetter, kommer de så snart vi får hentet dem.',
    sv: 'Har du fler biljetter kommer de så snart vi kan hämta dem.',
    en: 'If you have more tickets, they’ll be here as soon as we can get them.',
  },
  all: {
    no: 'Vi fikk ikke hentet billettene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina biljetter. Kontrollera att du har nät.',
    en: 'We couldn’t get your tickets. Check that you are online.',
  },
});
