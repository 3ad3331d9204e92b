import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const seatChooserTexts = createTextWithBundle({
  get_a_seat_automatically_assigned: { no: 'Velg sete for meg', sv: 'Välj plats åt mig', en: 'Choose a seat for me' },
  reserving_seat: { no: 'Reserverer setet …', sv: 'Bokar platsen …', en: 'Reserving the seat …' },
  seat_reserved: { no: 'Setet er reservert', sv: 'Platsen är bokad', en: 'The seat is reserved' },
  could_not_reserve_seat: {
    no: 'Vi fikk ikke reservert setet',
    sv: 'Vi kunde inte boka platsen',
    en: 'We could not reserve the seat',
  },
  could_not_reserve_spot_explanation: {
    no: 'Blant avgangene ser du hvilket sete du har, og du kan prøve igjen.',
    sv: 'Bland avgångarna ser du vilken plats du har, och du kan försöka igen.',
    en: 'Among the departures you see which seat you have, and you can try again.',
  },
  go_back_to_departures_btn: {
    no: 'Tilbake til avgangene',
    sv: 'Tillbaka till avgångarna',
    en: 'Back to the departures',
  },
  seat_map_could_not_be_downloaded: {
    no: 'Vi fikk ikke åpnet setekartet for dette toget.',
    sv: 'Vi kunde inte öppna platskartan för det här tåget.',
    en: 'We could not open the seat map of this train.',
  },
  dont_assign_seat_automatically_accessibility_label: {
    no: 'Tilbake til avgangene uten å reservere sete',
    sv: 'Tillbaka till avgångarna utan att boka plats',
    en: 'Back to the departures without reserving a seat',
  },
});
