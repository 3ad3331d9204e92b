/*
 * Lets the traveller, or a staff passenger, choose a train ticket between two stations in Norway.
 * The chosen product decides which screen follows.
 */
import { SeasonTicketTrainStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { SeasonTicketSearchPage } from '../SeasonTicketSearchPage';
import { usePersonnelTicketPassengers } from './usePersonnelTicketPassengers';
import { useSeasonTicketProductsData } from './useSeasonTicketProductsData';

/**
 * Defined once, so its identity is stable between renders.
 */
const STOP_SEARCH = { operatorFilter: OperatorFilter.GENERIC_TRAIN_NORWAY, shouldOpenOnMount: true };

/** A season ticket between two stations. */
export function SeasonTicketTrainSearchScreen() {
  const navigation = useNavigation();
  const staffPassengers = usePersonnelTicketPassengers();
  const choice = useSeasonTicketProductsData();
  // On continue, a product with an empty supplement list goes straight to the order summary, while
  // one with a single supplement or more goes to the supplements screen first. Both get the same
  // parameters.
  return (
    <SeasonTicketSearchPage
      kind="train"
      choice={choice}
      originForTracking="season-ticket-train"
      stopSearch={STOP_SEARCH}
      staffPassengers={staffPassengers}
      onContinue={(params) =>
        navigation.navigate(
          params.selectedProduct.supplementProducts.length > 0
            ? SeasonTicketTrainStackRoute.SUPPLEMENT_PRODUCTS_SCREEN
            : SeasonTicketTrainStackRoute.ORDER_SUMMARY_SCREEN,
          params,
        )
      }
    />
  );
}
