import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const onBoardServicesTexts = createTextWithBundle({
  read_more: { no: 'Les mer', sv: 'Läs mer', en: 'Read more' },
  onboard_services: { no: 'Tilbud ombord', sv: 'Erbjudanden ombord', en: 'Onboard services' },
});
