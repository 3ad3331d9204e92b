import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const expressPurchaseTexts = createTextWithBundle({
  services: { no: 'Tjenester', sv: 'Tjänster', en: 'Services' },
});
