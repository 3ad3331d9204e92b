import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const seatTexts = createTextWithBundle({
  car: { no: 'Vogn', sv: 'Vagn', en: 'Carriage' },
  seat: { no: 'Sete', sv: 'Plats', en: 'Seat' },
});
