import { createAtom } from '../../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';

/** Whether the traveller has just heard of the button and is to find it. */
export const showNewBadgeOnPlatformButton = createAtom({
  key: GlobalStateKeys.ShowNewBadgeOnPlatformButton,
  owner: 'phone',
  default: false,
});
