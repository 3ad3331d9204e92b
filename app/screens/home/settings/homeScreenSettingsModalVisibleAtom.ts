import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

export const homeScreenSettingsModalVisibleAtom = createAtom({
  key: GlobalStateKeys.HomeScreenSettingsModal,
  owner: 'phone',
  default: false,
});
