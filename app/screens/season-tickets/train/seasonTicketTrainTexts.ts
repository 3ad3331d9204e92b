/*
 * Holds the texts of the Norwegian train purchase in three languages; the Swedish search and stack
 * read some of them too, so a change here shows in both.
 */
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { noProductsFound } from '../../period-purchase/seasonTicketPurchaseTexts';

/**
 * The two titles read the same but have separate keys, so either screen can be renamed alone. The
 * empty-result text is shared with local operators.
 */
export const seasonTicketTrainTexts = createTextWithBundle({
  search_screen_title: { no: 'Periodebillett for tog', sv: 'Periodbiljett för tåg', en: 'Season ticket for train' },
  supplement_products_screen_title: {
    no: 'Periodebillett for tog',
    sv: 'Periodbiljett för tåg',
    en: 'Season ticket for train',
  },
  no_products_found: noProductsFound,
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
