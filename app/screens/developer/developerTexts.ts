import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const developerTexts = createTextWithBundle({
  developer: { no: 'Utviklerverktøy', sv: 'Utvecklarverktyg', en: 'Developer tools' },
});
