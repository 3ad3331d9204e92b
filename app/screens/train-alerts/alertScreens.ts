// One bundle for all these exports, because code shared between bundles would load at start-up.
import { ownScreen } from '../user-account/login/ownScreen';
import * as add from './add/AddSubscriptionScreen';
import * as list from './list/NotificationsScreen';
import { pushSubscriptionTexts } from './pushSubscriptionTexts';
import * as settings from './settings/SubscriptionSettingsScreen';

const getReason = () => pushSubscriptionTexts('signed_out');

export const AddSubscriptionScreen = ownScreen(add.AddSubscriptionScreen, getReason);
export const NotificationsScreen = ownScreen(list.NotificationsScreen, getReason);
export const SubscriptionSettingsScreen = ownScreen(settings.SubscriptionSettingsScreen, getReason);
