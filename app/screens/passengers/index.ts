import { notBuilt } from '../../components/notBuilt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export const PassengerSelectorStack = notBuilt('PassengerSelectorStack');
/** There are no personnel ticket rights to load yet. */
export const useLoadPersonnelTicketRights = () => doNothingAndReturnUndefined;
export const OverviewScreen = notBuilt('OverviewScreen');
export const AddEditPassengerScreen = notBuilt('AddEditPassengerScreen');
