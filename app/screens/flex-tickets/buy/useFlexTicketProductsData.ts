import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { useSalesInSweden } from '../../../travel/period-products/salesInSweden';
import { useSeasonTicketChoice } from '../../period-purchase/search/useSeasonTicketChoice';
import { fetchFlexTicketProducts } from './flexTicketSalesApi';
import { flexTicketTexts } from './flexTicketTexts';

/** The packs of rides between the chosen stations. */
export function useFlexTicketProductsData() {
  const { getStopPlace } = useSalesInSweden();
  return useSeasonTicketChoice({
    operatorId: SeasonTicketOperatorInBooking.FLEX_SWEDEN,
    getStopPlace,
    isStartSearched: true,
    noProductsText: flexTicketTexts('no_products_found'),
    search: async ({ from, to, validFrom }) => ({ products: await fetchFlexTicketProducts(from, to, validFrom) }),
  });
}
