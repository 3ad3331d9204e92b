/*
 * Connects the shared choice hook to the product search for Norwegian trains. The hook supplies
 * stations, start date and any discount contract, and gets back products mapped to the form the
 * search page uses.
 */
import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { getStopPlaceForSelectablePlace } from '../../../travel/period-products/seasonStops';
import { fetchSeasonTicketProducts } from '../../../travel/period-products/seasonTicketApi';
import { mapToAvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { useSeasonTicketChoice } from '../../period-purchase/search/useSeasonTicketChoice';
import { seasonTicketTrainTexts } from './seasonTicketTrainTexts';

/** All train companies of the country sell together. */
const TRAINS = { id: SeasonTicketOperatorInBooking.TRAIN_NORWAY, name: '', description: '' };

/** The products between the chosen stations, including those for staff contracts. */
export const useSeasonTicketProductsData = () =>
  useSeasonTicketChoice({
    operatorId: TRAINS.id,
    getStopPlace: getStopPlaceForSelectablePlace,
    isStartSearched: true,
    noProductsText: seasonTicketTrainTexts('no_products_found'),
    // The contract id is what brings in staff products, so it must reach the request as the fifth
    // argument. Other fields of the answer are dropped, unlike in the search for local operators,
    // which keeps them.
    async search({ from, to, validFrom, discountContractId }) {
      const { products } = await fetchSeasonTicketProducts(from, to, validFrom, TRAINS, discountContractId);
      return { products: products.map(mapToAvailableSeasonTicket) };
    },
  });
