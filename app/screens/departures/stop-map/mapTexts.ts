/*
 * Builds the text lookup for the stop map and the screens around it. A caller passes a key, as in
 * `mapTexts('activate_position')`. Entries that hold functions need a second call with their
 * argument, as in `mapTexts('toggle_satellite')(isSatelite)`. Wording shared with other screens is
 * taken from common word lists, so a change there shows up here too.
 */
import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { locationSettingsWords } from '../../../travel/places/position/locationSettingsWords';

/**
 * Order matters around the spread of `locationSettingsWords`: a key in it replaces one of the same
 * name above it, and an entry below it replaces the spread one.
 */
export const mapTexts = createTextWithBundle({
  go_back: buttonWords.go_back,
  toggle_satellite_map: {
    no: 'Slå av eller på satellittkart',
    sv: 'Slå av eller på satellitkarta',
    en: 'Toggle satellite map',
  },
  find_journey: { no: 'Hvor skal du?', sv: 'Vart ska du?', en: 'Where are you going?' },
  accessibility_label_micromodality_button: {
    no: 'Åpne filtervalg for kartet',
    sv: 'Öppna filterval för kartan',
    en: 'Open filter choices for the map',
  },
  accessibility_label_location_button: {
    no: 'Sentrer kartet etter posisjonen din',
    sv: 'Centrera kartan efter din position',
    en: 'Center the map according to your current position',
  },
  ...locationSettingsWords,
  approve_position_for_device: {
    no: 'For å vise hvor du er, må appen få tilgang til posisjonen din i innstillingene.',
    sv: 'För att visa var du är behöver appen få tillgång till din position i inställningarna.',
    en: 'In order to give you a travel suggestion from your location, you neeed to allow the app to access your location in settings. ',
  },
  activate_position: { no: 'Aktiver min posisjon', sv: 'Aktivera min position', en: 'Activate my position' },
  give_us_your_feedback: {
    no: 'Hva synes du om det nye søket?',
    sv: 'Vad tycker du om den nya sökningen?',
    en: 'What do you think of the new search?',
  },
  empty_feedback_placeholder: {
    no: 'Skriv tilbakemeldingen din her.',
    sv: 'Skriv din feedback här.',
    en: 'Write your feedback here.',
  },
  travel_from: { no: 'Reis fra', sv: 'Res från', en: 'Travel from' },
  travel_to: journeyWords.go_to,
  stop: { no: 'Stopp', sv: 'Hållplats', en: 'Stop' },
  toggle_satellite: {
    // The argument is the current map type, while the text names the type after the press: `true`
    // gives “Endre karttype til standard”, `false` gives “Endre karttype til satellitt”. Swapping
    // the two words would announce the wrong result.
    no: (isSatellite: boolean) => `Endre karttype til ${isSatellite ? 'standard' : 'satellitt'}`,
    sv: (isSatellite: boolean) => `Ändra karttyp till ${isSatellite ? 'standard' : 'satellit'}`,
    en: (isSatellite: boolean) => `Change map type to ${isSatellite ? 'standard' : 'satellite'}`,
  },
  show_map: { no: 'Se i kart', sv: 'Visa på kartan', en: 'Show in map' },
});
