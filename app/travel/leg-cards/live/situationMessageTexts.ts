import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const situationMessageTexts = createTextWithBundle({
  important_information: { no: 'Viktig info', sv: 'Viktig info', en: 'Important info' },
  information: { no: 'Info', sv: 'Info', en: 'Info' },
  see: { no: 'Se', sv: 'Se', en: 'See' },
});

export const showMapTexts = createTextWithBundle({
  show_map: { no: 'Se i kart', sv: 'Visa på kartan', en: 'Show in map' },
});
