import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const layoutTexts = createTextWithBundle({
  go_back: { no: 'tilbake', sv: 'tillbaka', en: 'back' },
  nothing_to_show: {
    no: 'Det er ingenting å vise her',
    sv: 'Det finns inget att visa här',
    en: 'There is nothing to show here',
  },
});
