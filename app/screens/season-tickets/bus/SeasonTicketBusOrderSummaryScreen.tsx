import { SeasonTicketBusStackRoute } from '../../../core/navigation/routes/SeasonTicketBusStackRoute';
import { RouteSummary } from '../RouteSummary';

export const SeasonTicketBusOrderSummaryScreen = () => (
  <RouteSummary kind="bus" nextScreen={SeasonTicketBusStackRoute.CONTACT_INFO_SCREEN} />
);
