import { createAtom } from '../../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';

/** Whether the button has a "new" badge, after the traveller was told about it. */
export const showNewBadgeOnPlatformButton = createAtom({
  key: GlobalStateKeys.ShowNewBadgeOnPlatformButton,
  owner: 'phone',
  default: false,
});
