// One piece of code to load: what two pieces share would load with the app itself.
import { ownScreen } from '../user-account/login/ownScreen';
import * as form from './saved-travellers/AddEditPassengerScreen';
import { familyAndFriendsTexts } from './saved-travellers/familyAndFriendsTexts';
import * as list from './saved-travellers/OverviewScreen';

export { PassengerSelectorStack } from './selector/PassengerSelectorStack';

const getReason = () => familyAndFriendsTexts('signed_out');

export const AddEditPassengerScreen = ownScreen(form.AddEditPassengerScreen, getReason);
export const OverviewScreen = ownScreen(list.OverviewScreen, getReason);
