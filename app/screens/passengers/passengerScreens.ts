// One bundle for all these exports, because code shared between bundles would load at start-up.
import { withRequiredLogin } from '../user-account/login/withRequiredLogin';
import * as form from './saved-travellers/AddEditPassengerScreen';
import { familyAndFriendsTexts } from './saved-travellers/familyAndFriendsTexts';
import * as list from './saved-travellers/OverviewScreen';

export { PassengerSelectorStack } from './selector/PassengerSelectorStack';

const getReason = () => familyAndFriendsTexts('signed_out');

export const AddEditPassengerScreen = withRequiredLogin(form.AddEditPassengerScreen, getReason);
export const OverviewScreen = withRequiredLogin(list.OverviewScreen, getReason);
