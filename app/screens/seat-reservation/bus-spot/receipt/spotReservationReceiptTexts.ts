import { buttonWords } from '../../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const spotReservationReceiptTexts = createTextWithBundle({
  reserving_spot: { no: 'Reserverer plass...', sv: 'Bokar plats', en: 'Reserving spot' },
  navigate_to_departures_button: { no: 'Reserver ny plass', sv: 'Bokar ny plats', en: 'Reserve new spot' },
  navigate_to_my_travels_button: {
    no: 'Gå til Mine billetter og reiser',
    sv: 'Gå till Mina biljetter och resor',
    en: 'Go to My tickets and trips',
  },
  success_header: { no: 'Plassen er reservert!', sv: 'Platsen är reserverad!', en: 'The spot is reserved!' },
  success_body: {
    no: 'Du finner straks reservasjonen som en egen billett på Hjem-skjermen og under Mine billetter og reiser. Benytt denne som billett når du reiser.',
    sv: 'Du hittar direkt bokningen som en separat biljett på Hem-skärmen och under Mina biljetter och resor. Använd detta som en biljett när du reser.',
    en: 'You will soon find the reservation as a separate ticket on the Home screen and under My tickets and trips. Use this as a ticket when you travel.',
  },
  could_not_reserve_spot: { no: 'Oida, noe har gått galt', sv: 'Oj, något gick fel', en: 'Something went wrong' },
  could_not_reserve_spot_explanation: {
    no: 'Noe gikk galt da vi prøvde å laste ned billetten. Vennligst gå tilbake til avgangslisten og prøv på nytt.',
    sv: 'Något gick fel när vi skulle ladda ner biljetten. Vänligen gå tillbaka till avgångslistan och försök igen.',
    en: 'Something went wrong when we tried to download the ticket. Please go back to departures and try again.',
  },
  go_back_to_departures_btn: {
    no: 'Gå tilbake til avgangslisten',
    sv: 'Gå tillbaka till avgångslistan',
    en: 'Go back to departures',
  },
  close: buttonWords.close,
});
