import type { AppRoute } from '../../core/navigation/routes/AppRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import type { SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { OrderSummary } from '../period-purchase/summary/OrderSummary';
import type { SeasonTicketOrderParams } from './SeasonTicketOrderParams';
import { SummaryWithLogin } from './SummaryWithLogin';

interface RouteSummaryProps {
  kind: SeasonTicketKind;
  /** The contact step. */
  nextScreen: AppRoute;
}

/** Summarises a ticket between two stops, before the contact step. */
export function RouteSummary({ kind, nextScreen }: RouteSummaryProps) {
  const navigation = useNavigation();
  const params = useRouteParams<SeasonTicketOrderParams>();
  const { selectedProduct, departureDate, fromName = '', toName = '' } = params;
  if (!selectedProduct || !departureDate) return null;
  return (
    <SummaryWithLogin
      kind={kind}
      selectedProduct={selectedProduct}
      onContinue={() => navigation.navigate(nextScreen, params)}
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
