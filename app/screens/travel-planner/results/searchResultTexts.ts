import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';
import { requestWords } from '../../../core/texts/requestWords';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const itinerariesLoaderTexts = createTextWithBundle({
  zero_to_five_seconds: {
    no: 'Leter etter reiseforslag...',
    sv: 'Söker efter reseförslag...',
    en: 'Searching for travel suggestions...',
  },
  five_to_ten_seconds: {
    no: 'Vi jobber med å hente informasjon fra mange systemer.',
    sv: 'Vi hämtar information från flera system.',
    en: "We're retrieving information from multiple systems.",
  },
  ten_to_fifteen_seconds: {
    no: 'Beklager at du må vente.',
    sv: 'Vi är ledsna att du måste vänta.',
    en: "We're sorry you have to wait.",
  },
  fifteen_to_twenty_seconds: {
    no: 'Håper vi straks kan vise deg et passende reiseforslag.',
    sv: 'Hoppas vi kan visa dig ett lämpligt reseförslag omedelbart.',
    en: 'We hope we can show you a suitable  itinerary immediately.',
  },
  more_than_twenty_seconds: {
    no: 'Dette var visst et avansert søk – takk for at du er tålmodig!',
    sv: 'Detta var förmodligen en avancerad sökning – tack för ditt tålamod!',
    en: 'This turned out to be an advanced search – thank you for your patience!',
  },
});

export const roundTripSummaryTexts = createTextWithBundle({
  selected_outward: { no: 'Valgt utreise:', sv: 'Vald utresa:', en: 'Selected outward journey:' },
});

export const searchResultTexts = createTextWithBundle({
  found: {
    no: (count: number) => (count === 1 ? 'Fant ett reiseforslag' : `Fant ${count} reiseforslag`),
    sv: (count: number) => (count === 1 ? 'Hittade ett reseförslag' : `Hittade ${count} reseförslag`),
    en: (count: number) => (count === 1 ? 'Found one journey' : `Found ${count} journeys`),
  },
  useless_code: {
    no: (code: string) => `Koden ${code} gir ingen rabatt på disse reisene`,
    sv: (code: string) => `Koden ${code} ger ingen rabatt på de här resorna`,
    en: (code: string) => `The code ${code} gives no discount on these journeys`,
  },
  from: journeyWords.from,
  to: journeyWords.to_lower_case,
  with: journeyWords.with,
  cancelled: journeyWords.cancelled,
  duration: { no: 'Reisetid', sv: 'Restid', en: 'Travel time' },
  fetch_earlier: { no: 'Tidligere', sv: 'Tidigare', en: 'Earlier' },
  fetch_later: { no: 'Vis flere avganger', sv: 'Visa fler avgångar', en: 'Show more departures' },
  fetch_later_arrival: { no: 'Senere ankomst', sv: 'Senare ankomst', en: 'Later arrival' },
  // Shown both when there are no later journeys and when the request failed.
  fetch_later_error: {
    no: 'Vi får ikke vist senere avganger nå.',
    sv: 'Vi kan inte visa senare avgångar just nu.',
    en: "We can't show later departures right now.",
  },
  fetch_earlier_error: {
    no: 'Vi får ikke vist tidligere avganger nå.',
    sv: 'Vi kan inte visa tidigare avgångar just nu.',
    en: "We can't show earlier departures right now.",
  },
  fetch_itineraries_error: {
    no: 'Vi fikk ikke tak i reiseforslagene. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi kunde inte hämta reseförslagen. Kontrollera att du har nät och försök igen.',
    en: "We couldn't get the travel suggestions. Check your connection and try again.",
  },
  search_again: { no: 'Søk på nytt', sv: 'Sök igen', en: 'Search again' },
  change_search: journeyWords.change_search,
  location_error_header: {
    no: 'Vi finner ikke posisjonen din',
    sv: 'Vi hittar inte din position',
    en: "We can't find your position",
  },
  location_error: {
    no: 'Gi appen tilgang til nøyaktig posisjon, eller skriv inn hvor du reiser fra.',
    sv: 'Ge appen tillgång till exakt plats, eller skriv varifrån du reser.',
    en: 'Give the app your precise location, or type where you travel from.',
  },
  location_comes_late: {
    no: 'Vi leter videre. Du kan også skrive inn hvor du reiser fra.',
    sv: 'Vi letar vidare. Du kan också skriva varifrån du reser.',
    en: "We're still looking. You can also type where you travel from.",
  },
  drag_to_refresh: requestWords.drag_to_refresh,
  no_results_for_search_date: {
    no: 'Det går ingen flere avganger denne dagen.',
    sv: 'Det går inga fler avgångar den här dagen.',
    en: 'There are no more departures this day.',
  },
  no_arrival_in_time: {
    no: 'Ingen avganger denne dagen er framme i tide.',
    sv: 'Ingen avgång den här dagen är framme i tid.',
    en: 'No departure on this day arrives in time.',
  },
  same_place: {
    no: 'Du har valgt samme sted i begge feltene.',
    sv: 'Du har valt samma plats i båda fälten.',
    en: 'You have chosen the same place in both fields.',
  },
  important_information: { no: 'Viktig informasjon', sv: 'Viktig information', en: 'Important information' },
  information: { no: 'Informasjon', sv: 'Information', en: 'Information' },
  see: { no: 'Se', sv: 'Se', en: 'See' },
  travel_details: journeyWords.travel_details,
  // Shown both when no ticket is sold and when the request for the price failed.
  ticket_purchase_not_available: {
    no: 'Billett er ikke tilgjengelig nå',
    sv: 'Biljett är inte tillgänglig just nu',
    en: 'No ticket available right now',
  },
  ticket_purchase_partially_available: {
    no: 'Deler kan kjøpes her',
    sv: 'Delar kan köpas här',
    en: 'Parts can be bought here',
  },
  walk_itinerary_accessibility_label: {
    no: 'Gå hele veien',
    sv: 'Gå hela vägen',
    en: 'Walk the whole way',
  },
  bike_itinerary_accessibility_label: {
    no: 'Sykle hele veien',
    sv: 'Cykla hela vägen',
    en: 'Cycle the whole way',
  },
  taxi_button_accessibility_label: featureWords.book_taxi,
  long_until_next_departure: {
    no: 'Det er lenge til neste avgang',
    sv: 'Det är långt till nästa avgång',
    en: 'The next departure is a long way off',
  },
  take_a_taxi_of_course: {
    no: 'Ta en taxi, så slipper du å vente.',
    sv: 'Ta en taxi så slipper du vänta.',
    en: 'Take a taxi and skip the wait.',
  },
  see_prices_and_order_taxi: { no: 'Se priser og bestill', sv: 'Se priser och beställ', en: 'See prices and order' },
  messages: {
    no: (count: number) => (count === 1 ? 'melding' : 'meldinger'),
    sv: (count: number) => (count === 1 ? 'meddelande' : 'meddelanden'),
    en: (count: number) => (count === 1 ? 'message' : 'messages'),
  },
});
