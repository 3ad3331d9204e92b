import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const addressSearchTexts = createTextWithBundle({
  nothing_found: {
    no: 'Vi fant ingen adresse med det navnet.',
    sv: 'Vi hittade ingen adress med det namnet.',
    en: 'We found no address by that name.',
  },
  search_failed: {
    no: 'Vi fikk ikke søkt. Sjekk at du er på nett, eller velg i kartet.',
    sv: 'Vi kunde inte söka. Kontrollera att du är uppkopplad eller välj på kartan.',
    en: 'We couldn’t search. Check that you are online, or choose on the map.',
  },
  address_failed: {
    no: 'Vi fant ikke adressen. Prøv igjen.',
    sv: 'Vi hittade inte adressen. Försök igen.',
    en: 'We couldn’t find the address. Try again.',
  },
  places_found: {
    no: (count: number) => `${count} treff`,
    sv: (count: number) => `${count} träffar`,
    en: (count: number) => `${count} found`,
  },
});
