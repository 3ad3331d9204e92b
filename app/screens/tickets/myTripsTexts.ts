import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const myTripsTexts = createTextWithBundle({
  passengers: { no: 'passasjerer', sv: 'passagerare', en: 'passengers' },
});
