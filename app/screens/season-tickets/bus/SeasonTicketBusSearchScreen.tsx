import { SeasonTicketBusStackRoute } from '../../../core/navigation/routes/SeasonTicketBusStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { SeasonTicketSearchPage } from '../SeasonTicketSearchPage';
import { SEASON_TICKET_BUS_ORIGIN } from './seasonTicketBusTexts';
import { useSeasonTicketBusProductsData } from './useSeasonTicketBusProductsData';

const STOP_SEARCH = {
  operatorFilter: OperatorFilter.GENERIC_BUS_NORWAY,
  shouldOpenOnMount: true,
  showMyPosition: false,
};

/** A season ticket for the operator's own buses, between two stops. */
export function SeasonTicketBusSearchScreen() {
  const navigation = useNavigation();
  const choice = useSeasonTicketBusProductsData();
  return (
    <SeasonTicketSearchPage
      kind="bus"
      choice={choice}
      originForTracking={SEASON_TICKET_BUS_ORIGIN}
      stopSearch={STOP_SEARCH}
      onContinue={(params) => navigation.navigate(SeasonTicketBusStackRoute.ORDER_SUMMARY_SCREEN, params)}
    />
  );
}
