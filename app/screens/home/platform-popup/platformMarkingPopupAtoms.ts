import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

/** Whether the traveller has put it off until the next run. */
export const hasHiddenPopupForSessionAtom = createAtom({
  key: GlobalStateKeys.HasHiddenPlatformMarkingPopupForSession,
  owner: 'phone',
  default: false,
});
