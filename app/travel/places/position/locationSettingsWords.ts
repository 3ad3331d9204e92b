import { buttonWords } from '../../../core/texts/buttonWords';

export const locationSettingsWords = {
  action_needed: { no: 'Handling kreves', sv: 'Handling krävs', en: 'Action needed' },
  settings: buttonWords.settings,
  settings_later: buttonWords.later,
};
