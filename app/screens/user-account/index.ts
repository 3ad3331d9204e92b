import { lazyScreen } from '../../core/navigation/lazyScreen';

export { registerActivity } from './api/registerActivity';
export { getUserProfile } from './api/userProfileApi';
export { AuthMigrationModal } from './login/AuthMigrationModal';
export { showSignInFailure } from './login/showSignInFailure';
export { useNoticeOutdatedLogin } from './login/useNoticeOutdatedLogin';

const load = () => import('./accountScreens');

export const LoginScreen = lazyScreen(load, 'LoginScreen');
export const NewProfileStack = lazyScreen(load, 'NewProfileStack');
export const MyProfileScreen = lazyScreen(load, 'MyProfileScreen');
export const ProfileDetailsScreen = lazyScreen(load, 'ProfileDetailsScreen');
export const ChangePasswordScreen = lazyScreen(load, 'ChangePasswordScreen');
export const ReceiptPreference = lazyScreen(load, 'ReceiptPreference');
export const PrivacyScreen = lazyScreen(load, 'PrivacyScreen');
export const DeleteProfileScreen = lazyScreen(load, 'DeleteProfileScreen');
export const ConsentsSettingsScreen = lazyScreen(load, 'ConsentsSettingsScreen');
