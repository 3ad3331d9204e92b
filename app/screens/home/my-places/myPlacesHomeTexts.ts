import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { myPlacesWords } from '../../../travel/places/myPlacesWords';

export const myPlacesHomeTexts = createTextWithBundle({
  ...myPlacesWords,
  change: buttonWords.change,
  travel_here: { no: 'Reis hit', sv: 'Res hit', en: 'Travel here' },
  see_departures: journeyWords.see_departures,
  place_address_accessibility: journeyWords.go_to,
  place_stop_accessibility: { no: 'Se avganger fra', sv: 'Se avgångar från', en: 'See departures from' },
  add_place_description: {
    no: 'Lagre stedene du reiser mest til, så finner du reisen raskere.',
    sv: 'Spara platserna du oftast reser till, så hittar du resan snabbare.',
    en: 'Save the places you travel to most, and find your journey faster.',
  },
  add_place_button_text: { no: 'Legg til sted', sv: 'Lägg till plats', en: 'Add place' },
});
