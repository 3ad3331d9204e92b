/*
 * Gives the shared choice hook what is particular to local operators: the operator's id, the stop
 * lookup, the text for an empty result and the search. The operator may still be undefined, and
 * the hook runs anyway.
 */
import type { SeasonTicketOperator } from '../../../travel/operators/SeasonTicketOperator';
import { getStopPlaceForSelectablePlace } from '../../../travel/period-products/seasonStops';
import { fetchSeasonTicketProducts } from '../../../travel/period-products/seasonTicketApi';
import { mapToAvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { useSeasonTicketChoice } from '../../period-purchase/search/useSeasonTicketChoice';
import { seasonTicketLocalOperatorsTexts } from './seasonTicketLocalOperatorsTexts';

/** A local operator's products between the chosen stops. */
export const useSeasonTicketLocalProductsData = (operator: SeasonTicketOperator | undefined) =>
  useSeasonTicketChoice({
    operatorId: operator?.id,
    getStopPlace: getStopPlaceForSelectablePlace,
    isStartSearched: true,
    noProductsText: seasonTicketLocalOperatorsTexts('no_products_found'),
    async search({ from, to, validFrom, selectedViaZoneIds }) {
      // Without an operator only the search fails, as a rejected promise.
      if (!operator) throw new Error('Nobody sells a season ticket');
      // The undefined fills the place of the discount contract, so that the zones land in the
      // sixth parameter.
      const answer = await fetchSeasonTicketProducts(from, to, validFrom, operator, undefined, selectedViaZoneIds);
      return { ...answer, products: answer.products.map(mapToAvailableSeasonTicket) };
    },
  });
