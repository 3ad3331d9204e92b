import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';
import { journeyWords } from '../../travel/legs/journeyWords';

export const seatMapTexts = createTextWithBundle({
  choose_seat: { no: 'Velg sete', sv: 'Välj plats', en: 'Choose seat' },
  no_seat_chosen: {
    no: 'Trykk på et ledig sete i kartet først.',
    sv: 'Tryck på en ledig plats i kartan först.',
    en: 'Press a free seat on the map first.',
  },
  reserving: { no: 'Reserverer …', sv: 'Reserverar …', en: 'Reserving …' },
  car: journeyWords.car,
  seat: journeyWords.seat,
  reserve_seats_alert_title: {
    no: 'Setet ble ikke reservert',
    sv: 'Platsen reserverades inte',
    en: 'The seat was not reserved',
  },
  reserve_seats_alert_message: {
    no: 'Vi fikk ikke reservert setet. Prøv igjen, eller velg et annet.',
    sv: 'Vi kunde inte reservera platsen. Försök igen, eller välj en annan.',
    en: 'We could not reserve the seat. Try again, or choose another one.',
  },
  reserve_seats_unclear_title: {
    no: 'Vi vet ikke om setet ble reservert',
    sv: 'Vi vet inte om platsen reserverades',
    en: 'We don’t know whether the seat was reserved',
  },
  reserve_seats_unclear_message: requestWords.check_network,
  cancel: buttonWords.cancel,
  ok: { no: 'Ok', sv: 'Ok', en: 'Ok' },
  go_back: buttonWords.go_back,
  continue: buttonWords.continue,
  order_or_payment_failed_alert_title: requestWords.something_went_wrong,
  get_order_failed_generic_message: {
    no: 'Vi fikk ikke åpnet setekartet. Prøv igjen om litt. Plassen din er som før.',
    sv: 'Vi kunde inte öppna platskartan. Försök igen om en stund. Din plats är som förut.',
    en: 'We could not open the seat map. Try again in a while. Your seat is as before.',
  },
  seatmap_loading_error: {
    no: 'Vi fikk ikke åpnet setekartet. Du kan fortsette uten å velge sete selv.',
    sv: 'Vi kunde inte öppna platskartan. Du kan fortsätta utan att själv välja plats.',
    en: 'We could not open the seat map. You can continue without choosing a seat yourself.',
  },
});
