import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

/** Whether the popup may come in this run: not in the one that explained the app to a new traveller. */
export const showPlatformMarkingPopupAtom = createAtom({
  key: GlobalStateKeys.ShowPlatfromMarkingPopup,
  default: false,
});

/** Whether the traveller has put it off until the next run. */
export const hasHiddenPopupForSessionAtom = createAtom({
  key: GlobalStateKeys.HasHiddenPlatformMarkingPopupForSession,
  default: false,
});
