import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const developerTexts = createTextWithBundle({
  abt: { no: 'Kontobasert billetering', sv: 'Kontobaserad debitering', en: 'Account based ticketing' },
});
