import { lazyScreen } from '../../core/navigation/lazyScreen';

export { registerActivity } from './api/registerActivity';
export { getUserProfile } from './api/userProfileApi';
export { AuthMigrationModal } from './login/AuthMigrationModal';

export const LoginScreen = lazyScreen(() => import('./login/LoginScreen'), 'LoginScreen');
export const NewProfileStack = lazyScreen(() => import('./new-profile/NewProfileStack'), 'NewProfileStack');
export const MyProfileScreen = lazyScreen(() => import('./profile/MyProfileScreen'), 'MyProfileScreen');
export const ProfileDetailsScreen = lazyScreen(() => import('./profile/ProfileDetailsScreen'), 'ProfileDetailsScreen');
export const ChangePasswordScreen = lazyScreen(() => import('./profile/ChangePasswordScreen'), 'ChangePasswordScreen');
export const ReceiptPreference = lazyScreen(() => import('./profile/ReceiptPreference'), 'ReceiptPreference');
export const PrivacyScreen = lazyScreen(() => import('./profile/PrivacyScreen'), 'PrivacyScreen');
export const DeleteProfileScreen = lazyScreen(() => import('./profile/DeleteProfileScreen'), 'DeleteProfileScreen');
export const ConsentsSettingsScreen = lazyScreen(
  () => import('./consents/ConsentsSettingsScreen'),
  'ConsentsSettingsScreen',
);
