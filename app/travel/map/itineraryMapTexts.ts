import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** What stands on the map of a journey. Labels tell by these words where their icons go. */
export const mapLabels = {
  start: { no: 'Start', sv: 'Start', en: 'Start' },
  change: { no: 'Bytte', sv: 'Byte', en: 'Change' },
  walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  map_marker_arrival: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrival' },
};

/** The same words on every map of a journey. */
export const itineraryMapTexts = createTextWithBundle({
  ...mapLabels,
});
