import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const spotStopsTexts = createTextWithBundle({
  loading: { no: 'Henter holdeplassene', sv: 'Hämtar hållplatserna', en: 'Loading the stops' },
  could_not_load: {
    no: 'Vi fikk ikke hentet holdeplassene til billetten din.',
    sv: 'Vi kunde inte hämta hållplatserna för din biljett.',
    en: 'We couldn’t load the stops of your ticket.',
  },
  no_stops: {
    no: 'Vi finner ingen holdeplasser for denne billetten. Kontakt kundeservice for å reservere plass.',
    sv: 'Vi hittar inga hållplatser för den här biljetten. Kontakta kundservice för att boka plats.',
    en: 'We can’t find any stops for this ticket. Contact customer service to reserve a spot.',
  },
  go_back: { no: 'Gå tilbake', sv: 'Gå tillbaka', en: 'Go back' },
});
