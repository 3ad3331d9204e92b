import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { noProductsFound } from '../../period-purchase/seasonTicketPurchaseTexts';

/** The name of this purchase in the analytics events of shared components. */
export const SEASON_TICKET_LOCAL_ORIGIN = 'season-ticket-local-operators';

export const seasonTicketLocalOperatorsTexts = createTextWithBundle({
  search_screen_title: {
    no: 'Periodebilletter for kollektivtrafikken',
    sv: 'Periodbiljetter för kollektivtrafiken',
    en: 'Season tickets for public transport',
  },
  no_products_found: noProductsFound,
});
