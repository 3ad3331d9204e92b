import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const myTripsTexts = createTextWithBundle({
  valid_for: {
    no: (zones: string) => `Gyldig for ${zones}`,
    sv: (zones: string) => `Gäller för ${zones}`,
    en: (zones: string) => `Valid for ${zones}`,
  },
  passengers: { no: 'passasjerer', sv: 'passagerare', en: 'passengers' },
});
