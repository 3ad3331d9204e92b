import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

// Whether these popups may come in this run: not in the one that explained the app to a new traveller.

export const showPlatformMarkingPopupAtom = createAtom({
  key: GlobalStateKeys.ShowPlatfromMarkingPopup,
  owner: 'phone',
  default: false,
});

export const showVovavCampaignPopupAtom = createAtom({
  key: GlobalStateKeys.ShowVovavCampaignPopup,
  owner: 'phone',
  default: false,
});
