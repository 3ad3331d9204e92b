import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const departuresTexts = createTextWithBundle({
  towards: {
    no: (line: string, destination: string) => `${line} mot ${destination}`,
    sv: (line: string, destination: string) => `${line} mot ${destination}`,
    en: (line: string, destination: string) => `${line} to ${destination}`,
  },
  from: {
    no: (line: string, place: string) => `${line} fra ${place}`,
    sv: (line: string, place: string) => `${line} från ${place}`,
    en: (line: string, place: string) => `${line} from ${place}`,
  },
  with: { no: 'Med', sv: 'Med', en: 'With' },
  departure_at: { no: 'Avgang', sv: 'Avgång', en: 'Departure at' },
  arrival_at: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrival at' },
  show_details: { no: 'Vis detaljer', sv: 'Visa detaljer', en: 'Show details' },
  default_error_message_departures: {
    no: 'Det skjedde noe feil ved henting av avganger.',
    sv: 'Ett fel uppstod vid hämtningen av avgånger.',
    en: 'Something went wrong while getting departures.',
  },
  default_error_message_arrivals: {
    no: 'Det skjedde noe feil ved henting av ankomster.',
    sv: 'Ett fel uppstod vid hämtningen av ankomster.',
    en: 'Something went wrong while getting arrivals.',
  },
});
