import { resetTabStacks } from '../core/navigation/stackHelpers';
import { holderAtom } from '../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../core/session/useWhenTravellerLeaves';
import { forgetRecentAddresses } from '../screens/places/recent/recentPlaces';

/**
 * What was left open on the tabs, with whatever it was opened for, goes with its traveller, as all state does by itself. A
 * login that ends by itself leaves the first screens, where a ticket may just be shown to an inspector.
 */
export function useForgetTraveller(): void {
  useWhenTravellerLeaves(() => resetTabStacks(1));
  useWhenTravellerLeaves(() => {
    resetTabStacks();
    forgetRecentAddresses();
  }, holderAtom);
}
