/*
 * Shows the shared route summary for Swedish trains and names the contact screen as the next step.
 */
import { SeasonTicketTrainSwedenStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainSwedenStackRoute';
import { RouteSummary } from '../RouteSummary';

export const SeasonTicketTrainSwedenOrderSummaryScreen = () => (
  <RouteSummary kind="train" nextScreen={SeasonTicketTrainSwedenStackRoute.CONTACT_INFO_SCREEN} />
);
