// One piece of code to load: what two pieces share would load with the app itself.
export { ConsentsSettingsScreen } from './consents/ConsentsSettingsScreen';
export { LoginScreen } from './login/LoginScreen';
export { NewProfileStack } from './new-profile/NewProfileStack';
export { ChangePasswordScreen } from './profile/ChangePasswordScreen';
export { DeleteProfileScreen } from './profile/DeleteProfileScreen';
export { MyProfileScreen } from './profile/MyProfileScreen';
export { PrivacyScreen } from './profile/PrivacyScreen';
export { ProfileDetailsScreen } from './profile/ProfileDetailsScreen';
export { ReceiptPreference } from './profile/ReceiptPreference';
