import { isStartQuestionOpen } from '../core/lifecycle/startTurns';
import { HomeScreenStackRoute } from '../core/navigation/routes/HomeScreenStackRoute';
import { resetTabStacks } from '../core/navigation/stackHelpers';
import { dataOwnerAtom } from '../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../core/session/useWhenTravellerLeaves';
import { forgetRecentAddresses } from '../screens/places/recent/recentPlaces';

const { MY_PLACES, MY_TICKETS, PROFILE_DETAILS } = HomeScreenStackRoute;
const WAITING: (string | undefined)[] = [MY_PLACES, MY_TICKETS, PROFILE_DETAILS];

/** Keeps the link to a sent ticket, since it is for the person who signs in to receive it. */
const getSentTicket = (params: object = {}) =>
  'pickupcode' in params && isStartQuestionOpen('sentTicket') ? { pickupcode: params.pickupcode } : undefined;

/**
 * Resets the tabs when the traveller signs out. After a login that ended by itself, keeps first screens, where an
 * inspector may see a ticket, and screens that wait for the traveller's return.
 */
export function useForgetTraveller(): void {
  useWhenTravellerLeaves(() => resetTabStacks((index, shown) => index === 0 || WAITING.includes(shown)));
  useWhenTravellerLeaves(() => {
    resetTabStacks(undefined, getSentTicket);
    forgetRecentAddresses();
  }, dataOwnerAtom);
}
