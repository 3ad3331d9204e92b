/*
 * Makes the words for car and seat available in the current language.
 */
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from './journeyWords';

export const seatTexts = createTextWithBundle({
  car: journeyWords.car,
  seat: journeyWords.seat,
});
