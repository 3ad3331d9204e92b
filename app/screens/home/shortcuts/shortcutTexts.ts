import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';

export const shortcutTexts = createTextWithBundle({
  shortcuts: { no: 'Snarveier', sv: 'Genvägar', en: 'Shortcuts' },
  change: buttonWords.change,
  taxi_entrance_title: { no: 'Taxi', sv: 'Taxi', en: 'Taxi' },
  taxi_entrance_text: {
    no: 'Bestill til og fra stasjonen',
    sv: 'Boka till och från stationen',
    en: 'Book to and from the station',
  },
  loyalty_program_entrance_title: featureWords.canopy,
  loyalty_program_entrance_description: {
    no: 'Fordeler når du reiser',
    sv: 'Förmåner när du reser',
    en: 'Benefits when you travel',
  },
  loyalty_program_entrance_description_sv: {
    no: 'Fordeler når du reiser i Sverige',
    sv: 'Förmåner när du reser i Sverige',
    en: 'Benefits when you travel in Sweden',
  },
  christmas_calendar_settings: { no: 'Julekalender', sv: 'Julkalender', en: 'Christmas calendar' },
  christmas_calendar_description: { no: 'Åpne dagens luke', sv: 'Öppna dagens lucka', en: 'Open today’s door' },
});
