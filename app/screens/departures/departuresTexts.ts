import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { timeWords } from '../../core/texts/timeWords';
import { journeyWords } from '../../travel/legs/journeyWords';

export const departuresTexts = createTextWithBundle({
  departures_are_ready: { no: 'Avgangene er klare', sv: 'Avgångarna är klara', en: 'The departures are ready' },
  arrivals_are_ready: { no: 'Ankomstene er klare', sv: 'Ankomsterna är klara', en: 'The arrivals are ready' },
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
  departures_title: { no: 'Avganger', sv: 'Avgångar', en: 'Departures' },
  departures: { no: 'Avganger', sv: 'Avgångar', en: 'Departures' },
  arrivals: { no: 'Ankomster', sv: 'Ankomster', en: 'Arrivals' },
  departures_and_arrivals: { no: 'Avganger og ankomster', sv: 'Avgångar och ankomster', en: 'Arrivals and departures' },
  travel_from_poi: { no: 'Reis fra', sv: 'Res från', en: 'Travel from' },
  travel_to_poi: journeyWords.go_to,
  no_results: { no: 'Ingen avganger funnet', sv: 'Inga avgångar hittades', en: 'No departures found' },
  no_results_check_choices: {
    no: 'Prøv et annet tidspunkt, eller søk etter et annet stoppested.',
    sv: 'Prova en annan tid eller sök efter en annan hållplats.',
    en: 'Try a different time or search for a different stop.',
  },
  no_departures_today: {
    no: 'Vi finner ingen avganger denne dagen.',
    sv: 'Vi hittar inga avgångar den här dagen.',
    en: 'We cannot find any departures for this date.',
  },
  no_arrivals_today: {
    no: 'Vi finner ingen ankomster denne dagen.',
    sv: 'Vi hittar inga ankomster den här dagen.',
    en: 'No arrivals were found for this date.',
  },
  give_us_your_feedback: {
    no: 'Hva synes du om avgangslisten?',
    sv: 'Vad tycker du om avgångslistan?',
    en: 'What do you think of the departure list?',
  },
  empty_feedback_placeholder: {
    no: 'Skriv tilbakemeldingen din her.',
    sv: 'Skriv din feedback här.',
    en: 'Write your feedback here.',
  },
  find_stop_place: { no: 'Finn stoppested', sv: 'Hitta hållplats', en: 'Find stop place' },
  find_in_map: { no: 'Finn i kartet', sv: 'Hitta på kartan', en: 'Find in map' },
  show_in_map: { no: 'Vis i kart', sv: 'Visa på kartan', en: 'Show in map' },
  when_do_you_want_to_travel: journeyWords.when_do_you_want_to_travel,
  change_date_accessibility: { no: 'Endre tidspunkt', sv: 'Ändra tid', en: 'Change time' },
  depart_now: { no: 'Reis nå', sv: 'Res nu', en: 'Depart now' },
  depart_after: { no: 'Avgang fra', sv: 'Avgång från', en: 'Depart at' },
  arrive_by: { no: 'Ankomst fra', sv: 'Ankomst från', en: 'Arrive by' },
  arrival_time: { no: 'Ankomst nå', sv: 'Ankomst nu', en: 'Arrival time' },
  depart_now_accessibility: { no: 'Avgang nå', sv: 'Avgång nu', en: 'Departure now' },
  arrival_time_accessibility: { no: 'Ankomst nå', sv: 'Ankomst nu', en: 'Arrival time' },
  now: timeWords.now,
  journey_cancelled: {
    no: 'Turen er innstilt',
    sv: 'Turen är inställd',
    en: 'This journey has been cancelled',
  },
  from_stop_place: journeyWords.from_lower_case,
  to_stop_place: journeyWords.to_lower_case,
  search_and_buy: featureWords.search_and_buy,
});
