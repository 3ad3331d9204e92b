import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** What the shared parts of the purchase call it in their events. */
export const SEASON_TICKET_LOCAL_ORIGIN = 'season-ticket-local-operators';

export const seasonTicketLocalOperatorsTexts = createTextWithBundle({
  search_screen_title: {
    no: 'Periodebilletter for kollektivtrafikken',
    sv: 'Periodbiljetter för kollektivtrafiken',
    en: 'Season tickets for public transport',
  },
  no_products_found: {
    no: 'Vi finner ingen billetter som passer med søket ditt. Vennligst legg inn stasjonene på nytt.',
    sv: 'Vi kan inte hitta några biljetter som matchar din sökning. Vänligen lägg in stationerna igen.',
    en: 'No tickets match your search. Try again by re-entering the stations.',
  },
});
