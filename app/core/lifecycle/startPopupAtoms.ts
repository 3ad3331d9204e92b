import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

// Whether these popups may appear in this run. They don't in the run that showed the onboarding.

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
