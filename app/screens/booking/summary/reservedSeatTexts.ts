import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const reservedSeatTexts = createTextWithBundle({
  car: journeyWords.car,
  seat: { no: 'sete', sv: 'plats', en: 'seat' },
  floor: { no: 'Etasje', sv: 'Våning', en: 'Floor' },
  bicycle_space: { no: 'sykkelplass', sv: 'cykel plats', en: 'bicycle space' },
});
