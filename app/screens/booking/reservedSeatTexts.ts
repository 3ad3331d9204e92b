import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const reservedSeatTexts = createTextWithBundle({
  change_seat: { no: 'Endre sete', sv: 'Ändra plats', en: 'Change seat' },
  choose_your_favorite_seat: {
    no: 'Velg ditt favorittsete',
    sv: 'Välj din favoritplats',
    en: 'Choose your favorite seat',
  },
  car: { no: 'Vogn', sv: 'Vagn', en: 'Car' },
  seat: { no: 'sete', sv: 'plats', en: 'seat' },
  floor: { no: 'Etasje', sv: 'Våning', en: 'Floor' },
  bicycle_space: { no: 'sykkelplass', sv: 'cykel plats', en: 'bicycle space' },
  place_selection_for_bed_in_sleep_compartment_info: {
    no: 'Velg kupétype.',
    sv: 'Välj kupétyp.',
    en: 'Choose compartment category.',
  },
});
