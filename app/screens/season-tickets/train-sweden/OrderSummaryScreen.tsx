/*
 * Shows the chosen ticket from the route's parameters and, on continue, hands the same parameters
 * unchanged to the contact screen. Nothing is fetched or stored here.
 */
import { SeasonTicketTrainSwedenStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainSwedenStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderSummary } from '../../period-purchase/summary/OrderSummary';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { SummaryWithLogin } from '../SummaryWithLogin';

export function OrderSummaryScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<SeasonTicketOrderParams>();
  const { selectedProduct, departureDate, fromName = '', toName = '' } = params;
  // Both values are optional in the parameters, and without either there is nothing to sum up, so
  // the screen stays blank. The return must stay below the hooks, which have to run in the same
  // order on each render.
  if (!selectedProduct || !departureDate) return null;
  return (
    <SummaryWithLogin
      kind="train"
      selectedProduct={selectedProduct}
      onContinue={() => navigation.navigate(SeasonTicketTrainSwedenStackRoute.CONTACT_INFO_SCREEN, params)}
    >
      <OrderSummary
        productDescription={selectedProduct.description}
        passengerDescription={selectedProduct.passengerTypeName}
        operatorId={selectedProduct.operator.id}
        departureDate={departureDate}
        from={fromName}
        to={toName}
      />
    </SummaryWithLogin>
  );
}
