import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

export const showChangeDepartureAtom = createAtom({
  key: GlobalStateKeys.ShowChangeDeparture,
  owner: 'phone',
  default: false,
});
