import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const userPlaceTexts = createTextWithBundle({
  home: { no: 'Hjem', sv: 'Hem', en: 'Home' },
  work: { no: 'Jobb', sv: 'Arbete', en: 'Work' },
});
