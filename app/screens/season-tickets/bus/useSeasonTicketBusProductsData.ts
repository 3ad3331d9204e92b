import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { getExternalRefIdForSelectablePlaceBus } from '../../../travel/period-products/seasonStops';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { useSeasonTicketChoice } from '../../period-purchase/search/useSeasonTicketChoice';
import { fetchSeasonTicketProductsBus } from './seasonTicketBusApi';
import { seasonTicketBusTexts } from './seasonTicketBusTexts';

function getStopPlace(place: SelectablePlace) {
  const id = getExternalRefIdForSelectablePlaceBus(place);
  return id === undefined ? undefined : { id };
}

/** The products between the chosen stops. They are the same for every start. */
export const useSeasonTicketBusProductsData = () =>
  useSeasonTicketChoice({
    operatorId: SeasonTicketOperatorInBooking.TAVO_BUSS,
    getStopPlace,
    isStartSearched: false,
    noProductsText: seasonTicketBusTexts('no_products_found'),
    search: async ({ from, to }) => ({ products: await fetchSeasonTicketProductsBus(from.id, to.id) }),
  });
