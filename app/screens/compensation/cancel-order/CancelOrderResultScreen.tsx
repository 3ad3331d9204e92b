import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { CancellationResult } from '../cancel-trip/CancellationResult';

const OF_ORDER: string[] = [TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, TicketsStackRoute.CANCEL_ORDER];

/** Cancels the order. Once that is done, no way leads back to it: also not a browser's own. */
export function CancelOrderResultScreen() {
  const navigation = useNavigation();
  const { orderId = '' } = useRouteParams<{ orderId: string }>();
  const forgetOrder = () => {
    navigation.setOptions({ headerLeft: () => null, gestureEnabled: false });
    const state = navigation.getState();
    const routes = state?.routes.filter(({ name }) => !OF_ORDER.includes(name));
    if (state && routes) navigation.reset({ ...state, index: routes.length - 1, routes });
  };
  return <CancellationResult orderId={orderId} itineraryId={undefined} onCancelled={forgetOrder} />;
}
