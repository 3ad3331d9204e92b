import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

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
});
