import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const homeScreenSettingsTexts = createTextWithBundle({
  adjust: buttonWords.edit_layout,
  adjust_accessibility: {
    no: 'Rediger oppsett for hjemskjermen',
    sv: 'Ändra visning av hemskärmen',
    en: 'Edit layout of the home screen',
  },
  loyalty_content: {
    no: 'Nedlastet fra Canopy',
    sv: 'Nedladdat från Canopy',
    en: 'Downloads from Canopy',
  },
  loyalty_entrance: { no: 'Snarvei til Canopy', sv: 'Genväg till Canopy', en: 'Shortcut to Canopy' },
  taxi_entrance: { no: 'Snarvei til taxi', sv: 'Genväg till taxi', en: 'Shortcut to taxi' },
  save: buttonWords.save,
});
