import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const reservedSeatTexts = createTextWithBundle({
  car: { no: 'Vogn', sv: 'Vagn', en: 'Car' },
  seat: { no: 'sete', sv: 'plats', en: 'seat' },
  floor: { no: 'Etasje', sv: 'Våning', en: 'Floor' },
  bicycle_space: { no: 'sykkelplass', sv: 'cykel plats', en: 'bicycle space' },
});
