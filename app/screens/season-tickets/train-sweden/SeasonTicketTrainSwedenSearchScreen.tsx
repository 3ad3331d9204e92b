/*
 * Lets the traveller pick two stations in Sweden and a product between them. The choice hook holds
 * the state and calls the search defined here, the page displays that choice, and continuing sends
 * the page's parameters to the order summary. The operator is fixed, so the traveller never
 * selects one.
 */
import { SeasonTicketTrainSwedenStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainSwedenStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import { useSalesInSweden } from '../../../travel/period-products/salesInSweden';
import { fetchSeasonTicketProducts } from '../../../travel/period-products/seasonTicketApi';
import { mapToAvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { useSeasonTicketChoice } from '../../period-purchase/search/useSeasonTicketChoice';
import { SeasonTicketSearchPage } from '../SeasonTicketSearchPage';
import { seasonTicketTrainTexts } from '../train/seasonTicketTrainTexts';

/**
 * Kept outside the component so that the page gets the same object on each render.
 */
const STOP_SEARCH = {
  operatorFilter: OperatorFilter.TRAIN_SWEDEN_SEASON_TICKETS,
  shouldOpenOnMount: true,
  showMyPosition: false,
  isLocalOperator: true,
};

/**
 * A fixed operator for the request. The search needs a whole operator object, but only the id
 * carries meaning here.
 */
const OPERATOR = { id: SeasonTicketOperatorInBooking.TRAIN_SWEDEN, name: '', description: '' };

/** A season ticket for trains in Sweden, between two stations. */
export function SeasonTicketTrainSwedenSearchScreen() {
  const navigation = useNavigation();
  // Stops are resolved by the hook for sales in Sweden, where the Norwegian train search uses
  // getStopPlaceForSelectablePlace.
  const { getStopPlace } = useSalesInSweden();
  const choice = useSeasonTicketChoice({
    operatorId: OPERATOR.id,
    getStopPlace,
    isStartSearched: true,
    noProductsText: seasonTicketTrainTexts('no_products_found'),
    // Sends neither a discount contract nor zones, and passes on only the products of the answer.
    async search({ from, to, validFrom }) {
      const { products } = await fetchSeasonTicketProducts(from, to, validFrom, OPERATOR);
      return { products: products.map(mapToAvailableSeasonTicket) };
    },
  });
  return (
    <SeasonTicketSearchPage
      kind="train"
      choice={choice}
      originForTracking="season-ticket-train-sweden"
      stopSearch={STOP_SEARCH}
      onContinue={(params) => navigation.navigate(SeasonTicketTrainSwedenStackRoute.ORDER_SUMMARY_SCREEN, params)}
    />
  );
}
