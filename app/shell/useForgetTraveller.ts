import { HomeScreenStackRoute } from '../core/navigation/routes/HomeScreenStackRoute';
import { resetTabStacks } from '../core/navigation/stackHelpers';
import { holderAtom } from '../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../core/session/useWhenTravellerLeaves';
import { forgetRecentAddresses } from '../screens/places/recent/recentPlaces';

const { MY_PLACES, MY_TICKETS, PROFILE_DETAILS } = HomeScreenStackRoute;
const WAITING: (string | undefined)[] = [MY_PLACES, MY_TICKETS, PROFILE_DETAILS];

/**
 * What was left open on the tabs, with whatever it was opened for, goes with its traveller, as all state does by itself. A
 * login that ends by itself leaves the first screens, where a ticket may just be shown to an inspector, and what waits for
 * its traveller.
 */
export function useForgetTraveller(): void {
  useWhenTravellerLeaves(() => resetTabStacks((index, shown) => index === 0 || WAITING.includes(shown)));
  useWhenTravellerLeaves(() => {
    resetTabStacks();
    forgetRecentAddresses();
  }, holderAtom);
}
