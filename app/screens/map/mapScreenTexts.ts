/*
 * Holds the wording of the map screens and of the stop list that stands in for the map. Screens
 * read an entry by its key, as ItineraryStops does with text('no_map'). An entry is either a fixed
 * text in Norwegian, Swedish and English or, for toggle_satellite, a function in each language
 * that builds the text from an argument.
 */
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';

export const mapScreenTexts = createTextWithBundle({
  journey_in_map: { no: 'Reisen i kart', sv: 'Resan på kartan', en: 'The journey on the map' },
  show_stops: { no: 'Se stoppene', sv: 'Se hållplatserna', en: 'See the stops' },
  no_positions: {
    no: 'Vi får ikke hentet hvor toget er akkurat nå.',
    sv: 'Vi kan inte hämta var tåget är just nu.',
    en: 'We can’t find out where the train is right now.',
  },
  map_type: { no: 'Karttype', sv: 'Karttyp', en: 'Map type' },
  standard: { no: 'Standard', sv: 'Standard', en: 'Standard' },
  satellite: { no: 'Satellitt', sv: 'Satellit', en: 'Satellite' },
  show_trains: { no: 'Vis hvor toget er', sv: 'Visa var tåget är', en: 'Show where the train is' },
  stops_of_journey: { no: 'Stopp på reisen', sv: 'Hållplatser på resan', en: 'Stops of the journey' },
  no_map: {
    no: 'Kart er ikke tilgjengelig her. Under ser du stoppene på reisen.',
    sv: 'Kartan är inte tillgänglig här. Nedan ser du hållplatserna på resan.',
    en: 'No map is available here. Below are the stops of the journey.',
  },
  uncertain_position: { no: 'Usikker posisjon', sv: 'Osäker position', en: 'Uncertain position' },
  last_updated: requestWords.last_updated,
  map_settings: { no: 'Kartinnstillinger', sv: 'Kartinställningar', en: 'Map settings' },
  toggle_satellite: {
    // The argument is the map type in use now, while the text names the one that a press leads to:
    // true gives "Endre karttype til standard".
    no: (isSatellite: boolean) => `Endre karttype til ${isSatellite ? 'standard' : 'satellitt'}`,
    sv: (isSatellite: boolean) => `Ändra karttyp till ${isSatellite ? 'standard' : 'satellit'}`,
    en: (isSatellite: boolean) => `Change map type to ${isSatellite ? 'standard' : 'satellite'}`,
  },
});
