import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { noProductsFound } from '../../period-purchase/seasonTicketPurchaseTexts';

/** What the shared parts of the purchase call it in their events. */
export const SEASON_TICKET_LOCAL_ORIGIN = 'season-ticket-local-operators';

export const seasonTicketLocalOperatorsTexts = createTextWithBundle({
  search_screen_title: {
    no: 'Periodebilletter for kollektivtrafikken',
    sv: 'Periodbiljetter för kollektivtrafiken',
    en: 'Season tickets for public transport',
  },
  no_products_found: noProductsFound,
});
