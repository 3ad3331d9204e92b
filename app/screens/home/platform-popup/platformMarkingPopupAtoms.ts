import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

/** Whether the popup is hidden until the app restarts. */
export const hasHiddenPopupForSessionAtom = createAtom({
  key: GlobalStateKeys.HasHiddenPlatformMarkingPopupForSession,
  owner: 'phone',
  default: false,
});
