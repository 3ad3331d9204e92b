import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const deviationSwedenTexts = createTextWithBundle({
  deviation_screen_title: { no: 'Trafikkavvik', sv: 'Trafikstörningar', en: 'Traffic information' },
  search_field_title: {
    no: 'Søk stasjon eller tognummer',
    sv: 'Sök station eller tågnummer',
    en: 'Search station or train number',
  },
  deviation_event_type_cancelled: { no: 'Innstilt', sv: 'Inställt', en: 'Cancelled' },
  deviation_event_type_delayed: { no: 'Forsinket fra', sv: 'Försenat från', en: 'Delayed from' },
  latest_update: { no: 'Sist oppdatert: kl.', sv: 'Senast uppdaterad: kl.', en: 'Updated at: ' },
  empty_search_title: {
    no: 'Vi fant ingen trafikkavvik',
    sv: 'Vi hittade inga trafikstörningar',
    en: 'We couldn’t find any service disruptions',
  },
  empty_search_text: {
    no: 'Sjekk at du har skrevet riktig stasjonsnavn eller tognummer.',
    sv: 'Kontrollera att du har skrivit rätt stationsnamn eller tågnummer.',
    en: 'Please check that you have entered the correct station name or train number.',
  },
  empty_state_title: {
    no: 'Vi fant ingen trafikkavvik',
    sv: 'Vi hittade inga trafikstörningar',
    en: 'We couldn’t find any service disruptions',
  },
  empty_state_text: {
    no: 'Det er ikke meldt om noen trafikkavvik akkurat nå.',
    sv: 'Inga trafikstörningar är registrerade just nu.',
    en: 'No service disruptions has been registrered at the moment.',
  },
  today: { no: 'Avganger i dag', sv: 'Avgångar idag', en: 'Departures today' },
  tomorrow: { no: 'Avganger i morgen', sv: 'Avgångar i morgon', en: 'Departures tomorrow' },
  yesterday: { no: 'Avganger i går', sv: 'Avgångar i går', en: 'Departures yesterday' },
  search: { no: 'Søk', sv: 'Sök', en: 'Search' },
  deviation_event_type_stopped: { no: 'Toget står', sv: 'Tåget står still', en: 'Train stopped' },
  deviation_event_type_changed_route: { no: 'Endret rute', sv: 'Ändrad sträcka', en: 'Route change' },
  deviation_event_type_rest: { no: 'Trafikkavvik', sv: 'Trafikstörning', en: 'Trafic deviation' },
  reason: { no: 'Orsak', sv: 'Orsak', en: 'Orsak' },
  deviation_failed_because_technical_error: {
    no: 'Vi fant ingen tog på grunn av en midlertidig feil hos oss. Last inn siden på nytt eller prøv igjen senere.',
    sv: 'Vi kunde inte hitta några tåg på grund av ett tillfälligt fel hos oss. Ladda om sidan eller försök igen senare.',
    en: "We couldn't find any trains due to a temporary error on our part. Please reload the page or try again later.",
  },
  to: journeyWords.to,
  clock: { no: 'Klokka', sv: 'Klockan', en: '' },
  departure: journeyWords.departure,
  arrival: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrival' },
  and: { no: 'Og', sv: 'Och', en: 'And' },
});
