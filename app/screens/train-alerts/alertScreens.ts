// One bundle for all these exports, because code shared between bundles would load at start-up.
import { withRequiredLogin } from '../user-account/login/withRequiredLogin';
import * as add from './add/AddSubscriptionScreen';
import * as list from './list/NotificationsScreen';
import { pushSubscriptionTexts } from './pushSubscriptionTexts';
import * as settings from './settings/SubscriptionSettingsScreen';

const getReason = () => pushSubscriptionTexts('signed_out');

export const AddSubscriptionScreen = withRequiredLogin(add.AddSubscriptionScreen, getReason);
export const NotificationsScreen = withRequiredLogin(list.NotificationsScreen, getReason);
export const SubscriptionSettingsScreen = withRequiredLogin(settings.SubscriptionSettingsScreen, getReason);
