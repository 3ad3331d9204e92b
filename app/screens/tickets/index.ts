import { lazyScreen } from '../../core/navigation/lazyScreen';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export const TicketsStack = lazyScreen(() => import('./TicketsStack'), 'TicketsStack');

/** There are no such trips to load again yet. */
const useNothingToReload = () => doNothingAndReturnUndefined;
export const useReloadRenewableTrips = useNothingToReload;
