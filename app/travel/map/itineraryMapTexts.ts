import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** The labels on the map of a journey. Their icons are placed by these words. */
export const mapLabels = {
  start: { no: 'Start', sv: 'Start', en: 'Start' },
  change: { no: 'Bytte', sv: 'Byte', en: 'Change' },
  walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  map_marker_arrival: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrival' },
};

export const itineraryMapTexts = createTextWithBundle({
  ...mapLabels,
});
