import { resetTabStacks } from '../core/navigation/stackHelpers';
import { useWhenTravellerLeaves } from '../core/session/useWhenTravellerLeaves';
import { forgetRecentAddresses } from '../screens/places/recent/recentPlaces';

/** What was left open on the tabs, with whatever it was opened for, goes with its traveller, as all state does by itself. */
export function useForgetTraveller(): void {
  useWhenTravellerLeaves(() => {
    resetTabStacks();
    forgetRecentAddresses();
  });
}
