import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const addressSearchTexts = createTextWithBundle({
  nothing_found: {
    no: 'Vi fant ingen adresse med det navnet.',
    sv: 'Vi hittade ingen adress med det namnet.',
    en: 'We found no address by that name.',
  },
  search_failed: {
    no: 'Vi fikk ikke søkt. Sjekk at du har nett.',
    sv: 'Vi kunde inte söka. Kontrollera att du har nät.',
    en: 'We couldn’t search. Check that you are online.',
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
  accessibility_label_location_button: {
    no: 'Gå til min posisjon',
    sv: 'Gå till min position',
    en: 'Go to my position',
  },
  choose_address_from_map: { no: 'Velg i kartet', sv: 'Välj på kartan', en: 'Choose on the map' },
  previously_searched: { no: 'TIDLIGERE SØK', sv: 'TIDIGARE SÖKNINGAR', en: 'EARLIER SEARCHES' },
  my_position: journeyWords.my_position,
  travel_from: { no: 'Hent meg her', sv: 'Hämta mig här', en: 'Pick me up here' },
  travel_to: { no: 'Kjør meg hit', sv: 'Kör mig hit', en: 'Take me here' },
  confirm_address: { no: 'Bekreft adresse', sv: 'Bekräfta adress', en: 'Confirm address' },
});
