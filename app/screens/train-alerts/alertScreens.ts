// One piece of code to load: what two pieces share would load with the app itself.
export { AddSubscriptionScreen } from './add/AddSubscriptionScreen';
export { NotificationsScreen } from './list/NotificationsScreen';
export { SubscriptionSettingsScreen } from './settings/SubscriptionSettingsScreen';
