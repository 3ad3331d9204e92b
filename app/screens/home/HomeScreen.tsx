import { useRouteParams } from '../../core/navigation/useRouteParams';
import { type PickupCodeParam, ReceiveTicketDrawer } from '../tickets/receive/ReceiveTicketDrawer';
import { HomeScreenContainer } from './HomeScreenContainer';

/** A link to a ticket opens it with the ticket's code. */
export function HomeScreen() {
  const { pickupcode } = useRouteParams<{ pickupcode: PickupCodeParam }>();
  return (
    <>
      <HomeScreenContainer />
      {pickupcode ? <ReceiveTicketDrawer pickupcode={pickupcode} /> : null}
    </>
  );
}
