import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { timeWords } from '../../core/texts/timeWords';
import { journeyWords } from '../legs/journeyWords';

export const travelSearchTexts = createTextWithBundle({
  to: journeyWords.to,
  from: journeyWords.from,
  see_departures: { no: 'Se reiseforslag', sv: 'Se reseförslag', en: 'See travel suggestions' },
  choose: { no: 'Velg sted', sv: 'Välj plats', en: 'Select location' },
  change: buttonWords.change,
  passengers: { no: 'reisende', sv: 'resenär', en: 'passengers' },
  who_is_traveling: { no: 'Hvem skal reise?', sv: 'Vem ska resa?', en: 'Who is traveling?' },
  confirm: buttonWords.confirm,
  number_of_passengers: { no: 'Antall reisende', sv: 'Antal resenärer', en: 'Number of passengers' },
  where_from: { no: 'Hvor reiser du fra?', sv: 'Varifrån reser du?', en: 'Where from?' },
  where_to: { no: 'Hvor reiser du til?', sv: 'Vart reser du?', en: 'Where to?' },
  onboarding_beta: {
    no: 'Velkommen til det nye reisesøket!',
    sv: 'Välkommen till den nya resesökningen!',
    en: 'Welcome to the new travel planner',
  },
  text_onboarding_beta: {
    no: 'Du er nå inne i betaversjonen av det nye reisesøket. Her kan du søke fra adresser, steder, din posisjon og få reiseforslag som faktisk tar deg fra dør til dør. Det er foreløpig ikke mulig å kjøpe billetter i beta. Vi setter pris på alle tilbakemeldinger!',
    sv: 'Du är nu i betaversionen av den ny resesökningen. Här kan du söka från adresser, platser, din plats och få reseförslag som faktiskt tar dig från dörr till dörr. Det går för närvarande inte att köpa biljetter i beta. Vi uppskattar all feedback!',
    en: 'You are now in our beta version of the new travel planner. Search for addresses, places, from your position and get travel suggestions that actually takes you from door to door. It is currently not possible to buy tickets in beta. We appreciate any feecback on our new travel planner.',
  },
  onboarding_beta_button: { no: 'Ok!', sv: 'OK!', en: 'Ok!' },
  departAfter: { no: 'Avreise', sv: 'Avresa', en: 'Depart at' },
  arriveBy: { no: 'Ankomst', sv: 'Ankomst', en: 'Arrive by' },
  arrivalTime: { no: 'Ankomsttid', sv: 'Ankomsttid', en: 'Arrival time' },
  now: timeWords.now,
  departNow: { no: 'Reis nå', sv: 'Res nu', en: 'Depart now' },
  departNow_accessibility: { no: 'Avreise nå', sv: 'Avresa', en: 'Departure now' },
  arrivalTime_accessibility: { no: 'Ankomsttid', sv: 'Ankomsttid', en: 'Arrival time' },
  accessibility_text_include: { no: 'Inkluder ', sv: 'Inkluderar ', en: 'Include ' },
  accessibility_text_exclude: { no: 'Ekskluder ', sv: 'Exkluderar ', en: 'Exclude ' },
  filter: { no: 'Filtrer søket', sv: 'Filtrerar sökningen', en: 'Filter search' },
  chosen_transport: { no: 'Transportmidler', sv: 'Transportmedel', en: 'Transport modes' },
  travel_planner: { no: 'Reiseplanlegger', sv: 'Reseplanerare', en: 'Travel planner' },
  search_disabled: {
    no: 'Du må velge fylle ut alle felter for å søke',
    sv: 'Du måste markera fyll i alla fält för att söka',
    en: 'You must fill out all fields to search',
  },
  my_position: journeyWords.my_position,
  travel_from_poi: {
    no: (name: string) => `Reis fra ${name}`,
    sv: (name: string) => `Res från ${name}`,
    en: (name: string) => `Travel from ${name}`,
  },
  travel_to_poi: {
    no: (name: string) => `Reis til ${name}`,
    sv: (name: string) => `Res till ${name}`,
    en: (name: string) => `Travel to ${name}`,
  },
});
