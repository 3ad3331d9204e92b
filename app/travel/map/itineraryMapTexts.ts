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
  uncertain_position: { no: 'Usikker posisjon', sv: 'Osäker position', en: 'Uncertain position' },
  last_updated: { no: 'Sist oppdatert', sv: 'Senast uppdaterad', en: 'Last updated' },
  map_settings: { no: 'Kartinnstillinger', sv: 'Kartinställningar', en: 'Map settings' },
  toggle_satellite: {
    no: (isSatellite: boolean) => `Endre karttype til ${isSatellite ? 'standard' : 'satellitt'}`,
    sv: (isSatellite: boolean) => `Ändra karttyp till ${isSatellite ? 'standard' : 'satellit'}`,
    en: (isSatellite: boolean) => `Change map type to ${isSatellite ? 'standard' : 'satellite'}`,
  },
});
