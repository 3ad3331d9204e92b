import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';

export const stopSearchTexts = createTextWithBundle({
  no_suggestion_match_header: {
    no: 'Oida, vi finner ikke denne holdeplassen',
    sv: 'Oj, vi kunde inte hitta den här hållplatsen',
    en: 'Oops! We can’t find this stop',
  },
  no_suggestion_match_description: {
    no: 'Enten er ikke dette en holdeplass på rutenettet til selskapet du har valgt, eller kanskje du har stavet feil?',
    sv: 'Antingen är detta inte en hållplats i ruttnätet för det företag som du har valt, eller så har du kanske stavat fel?',
    en: 'Either the stop is not part of the operator’s network, or maybe you have misspelled the name?',
  },
  my_position: journeyWords.my_position,
  travel_from_short: journeyWords.travel_from,
  travel_to_short: journeyWords.travel_to,
  zones: { no: 'Soner', sv: 'Zoner', en: 'Zones' },
  recent: journeyWords.recent_places,
  nearby: { no: 'Steder i nærheten', sv: 'Platser i närheten', en: 'Places nearby' },
  fetch_suggestions_error: {
    no: 'En feil oppstod ved lasting av adresseforslag. Prøv igjen senere.',
    sv: 'Ett fel uppstod vid inläsningen av adressförslag. Försök igen lite senare.',
    en: 'An unexpected error has occurred when loading suggestions. Please try again later.',
  },
  stations_and_bus_stops: { no: 'Stasjoner og holdeplasser', sv: 'Stationer och stopp', en: 'Stations and stops' },
  info_message: {
    no: 'Billetten må være gyldig i alle sonene du reiser gjennom',
    sv: 'Biljetten måste vara giltig i alla zoner du reser genom',
    en: 'The ticket must be valid in all the zones you travel through',
  },
  remove: buttonWords.remove,
  add: buttonWords.add,
  remove_snackbar_msg: { no: 'fjernet', sv: 'borttagen', en: 'removed' },
  add_snackbar_msg: { no: 'lagt til', sv: 'tillagd', en: 'added' },
});
