import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

// Whether the content of a screen is scrolled to its top; the screen itself says so.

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
