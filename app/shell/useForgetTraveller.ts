import { isStartQuestionOpen } from '../core/lifecycle/startTurns';
import { HomeScreenStackRoute } from '../core/navigation/routes/HomeScreenStackRoute';
import { resetTabStacks } from '../core/navigation/stackHelpers';
import { holderAtom } from '../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../core/session/useWhenTravellerLeaves';
import { forgetRecentAddresses } from '../screens/places/recent/recentPlaces';

const { MY_PLACES, MY_TICKETS, PROFILE_DETAILS } = HomeScreenStackRoute;
const WAITING: (string | undefined)[] = [MY_PLACES, MY_TICKETS, PROFILE_DETAILS];

/** A link to a ticket is for whoever signs in to pick it up, also when the phone still waited for somebody else. */
const getSentTicket = (params: object = {}) =>
  'pickupcode' in params && isStartQuestionOpen('sentTicket') ? { pickupcode: params.pickupcode } : undefined;

/**
 * What was left open on the tabs, with whatever it was opened for, goes with its traveller, as all state does by itself. A
 * login that ends by itself leaves the first screens, where a ticket may just be shown to an inspector, and what waits for
 * its traveller.
 */
export function useForgetTraveller(): void {
  useWhenTravellerLeaves(() => resetTabStacks((index, shown) => index === 0 || WAITING.includes(shown)));
  useWhenTravellerLeaves(() => {
    resetTabStacks(undefined, getSentTicket);
    forgetRecentAddresses();
  }, holderAtom);
}
