import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** The name of this purchase in the analytics events of shared components. */
export const SEASON_TICKET_BUS_ORIGIN = 'season-ticket-bus';

export const seasonTicketBusTexts = createTextWithBundle({
  search_screen_title: { no: 'Periodebillett for buss', sv: 'Periodbiljett för buss', en: 'Season ticket for bus' },
  no_products_found: {
    no: 'Vi finner ingen billetter som passer med søket ditt. Vennligst legg inn holdeplassene på nytt.',
    sv: 'Vi kan inte hitta några biljetter som matchar din sökning. Vänligen lägg in hållplatserna igen.',
    en: 'No tickets match your search. Try again by re-entering the stops.',
  },
});
