import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const seasonTicketTrainTexts = createTextWithBundle({
  search_screen_title: { no: 'Periodebillett for tog', sv: 'Periodbiljett för tåg', en: 'Season ticket for train' },
  supplement_products_screen_title: {
    no: 'Periodebillett for tog',
    sv: 'Periodbiljett för tåg',
    en: 'Season ticket for train',
  },
  no_products_found: {
    no: 'Vi finner ingen billetter som passer med søket ditt. Vennligst legg inn stasjonene på nytt.',
    sv: 'Vi kan inte hitta några biljetter som matchar din sökning. Vänligen lägg in stationerna igen.',
    en: 'No tickets match your search. Try again by re-entering the stations.',
  },
  add_seat_reservation: {
    no: 'Legg til setereservasjon på toget',
    sv: 'Lägg till platsreservation på tåget',
    en: 'Add seat reservation on the train',
  },
  seat_reservation_description: {
    no: 'Sikre deg plass på toget og unngå å stå dersom det er fullt.',
    sv: 'Säkra en plats på tåget och undvik att stå om det är fullt.',
    en: 'Secure a seat on the train and avoid standing if it is full.',
  },
  additional_ticket: { no: 'Overgangsbilletter', sv: 'Tilläggsbiljetter', en: 'Additional tickets' },
});
