import { useRouteParams } from '../../core/navigation/useRouteParams';
import { type PickupCodeParam, ReceiveTicketDrawer } from '../tickets/receive/ReceiveTicketDrawer';
import { HomeScreenContainer } from './HomeScreenContainer';
import { useFavoriteDepartureNavigation } from './useFavoriteDepartureNavigation';

/** A link to a ticket opens it with the ticket's code. */
export function HomeScreen() {
  const { pickupcode } = useRouteParams<{ pickupcode: PickupCodeParam }>();
  const favoriteNavigation = useFavoriteDepartureNavigation();
  return (
    <>
      <HomeScreenContainer {...favoriteNavigation} />
      {pickupcode ? <ReceiveTicketDrawer pickupcode={pickupcode} /> : null}
    </>
  );
}
