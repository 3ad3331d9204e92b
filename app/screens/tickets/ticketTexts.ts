import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const ticketTexts = createTextWithBundle({
  location_title: {
    no: 'Her går bussen fra',
    sv: 'Härifrån går bussen',
    en: 'Where the bus departs',
  },
  car: { no: 'Vogn', sv: 'Vagn', en: 'Carriage' },
  floor: {
    no: (floor: string) => `${floor}. etasje`,
    sv: (floor: string) => `Våning ${floor}`,
    en: (floor: string) => `Floor ${floor}`,
  },
  seat: { no: 'Sete', sv: 'Plats', en: 'Seat' },
  bed: { no: 'Seng', sv: 'Säng', en: 'Bed' },
  sleep_compartment: { no: 'Kupé', sv: 'Kupé', en: 'Compartment' },
});
