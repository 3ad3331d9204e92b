import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

// For each screen, whether its content is scrolled to the top. Set by the screen itself.

export const myTripsScreenScrollIsOnTopAtom = createAtom({
  key: GlobalStateKeys.MyTripsScreenScrollIsOnTopAtom,
  owner: 'phone',
  default: true,
});
export const homeScreenScrollIsOnTopAtom = createAtom({
  key: GlobalStateKeys.HomescreenScrollIsOnTopAtom,
  owner: 'phone',
  default: true,
});
export const searchAndBuyScreenScrollIsOnTopAtom = createAtom({
  key: GlobalStateKeys.SearchAndBuyScreenScrollIsOnTopAtom,
  owner: 'phone',
  default: true,
});
