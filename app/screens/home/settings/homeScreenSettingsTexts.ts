import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const homeScreenSettingsTexts = createTextWithBundle({
  adjust: buttonWords.customise,
  adjust_accessibility: { no: 'Tilpass hjemskjermen', sv: 'Anpassa hemskärmen', en: 'Customise the home screen' },
  loyalty_content: {
    no: 'Nedlastet fra Canopy',
    sv: 'Nedladdat från Canopy',
    en: 'Downloads from Canopy',
  },
  loyalty_entrance: { no: 'Snarvei til Canopy', sv: 'Genväg till Canopy', en: 'Shortcut to Canopy' },
  taxi_entrance: { no: 'Snarvei til taxi', sv: 'Genväg till taxi', en: 'Shortcut to taxi' },
  save: buttonWords.save,
});
