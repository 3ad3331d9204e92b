import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const homeScreenSettingsTexts = createTextWithBundle({
  adjust: { no: 'Tilpass', sv: 'Anpassa', en: 'Customise' },
  adjust_accessibility: { no: 'Tilpass hjemskjermen', sv: 'Anpassa hemskärmen', en: 'Customise the home screen' },
  save: { no: 'Lagre', sv: 'Spara', en: 'Save' },
});
