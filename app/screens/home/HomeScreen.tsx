import { useRouteParams } from '../../core/navigation/useRouteParams';
import { HomeScreenContainer } from './HomeScreenContainer';
import { PickupLinkNotice } from './notices/PickupLinkNotice';

interface HomeScreenParams {
  /** From a link to a ticket that somebody has sent. */
  pickupcode: { code: string; sessionId: string };
}

export function HomeScreen() {
  const { pickupcode } = useRouteParams<HomeScreenParams>();
  return (
    <>
      <HomeScreenContainer />
      {pickupcode ? <PickupLinkNotice sessionId={pickupcode.sessionId} /> : null}
    </>
  );
}
