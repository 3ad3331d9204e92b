import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const onBoardServicesTexts = createTextWithBundle({
  read_more: buttonWords.read_more,
  onboard_services: { no: 'Tilbud ombord', sv: 'Erbjudanden ombord', en: 'Onboard services' },
});
