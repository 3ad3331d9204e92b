import { notBuilt } from '../../components/notBuilt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export const ExtraZonesModalStack = notBuilt('ExtraZonesModalStack');
export const ZoneTicketModalStack = notBuilt('ZoneTicketModalStack');
export const OperatorSelectionScreen = notBuilt('OperatorSelectionScreen');
/** There is no operator at the phone's position to load again yet. */
export const useReloadGeoLocation = () => doNothingAndReturnUndefined;
