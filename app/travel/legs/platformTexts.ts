import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const platformTexts = createTextWithBundle({
  track: { no: 'Spor', sv: 'Spår', en: 'Track' },
  platform: { no: 'Plattform', sv: 'Plattform', en: 'Platform' },
});
