/*
 * Holds the origin label for events and the search texts for Swedish trains in Norwegian, Swedish
 * and English.
 */
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** What the shared parts of the purchase call it in their events. */
export const ORIGIN = 'season-ticket-train-sweden';

/**
 * The message for an empty result is written out here and asks for the stations to be entered
 * again.
 */
export const trainSwedenTexts = createTextWithBundle({
  search_screen_title: { no: 'Periodebillett for tog', sv: 'Periodbiljett för tåg', en: 'Season ticket for train' },
  no_products_found: {
    no: 'Vi finner ingen billetter som passer med søket ditt. Vennligst legg inn stasjonene på nytt.',
    sv: 'Vi kan inte hitta några biljetter som matchar din sökning. Vänligen lägg in stationerna igen.',
    en: 'No tickets match your search. Try again by re-entering the stations.',
  },
});
