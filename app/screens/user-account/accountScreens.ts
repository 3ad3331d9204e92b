// One bundle for all these exports, because code shared between bundles would load at start-up.
import { withRequiredLogin } from './login/withRequiredLogin';
import * as details from './profile/ProfileDetailsScreen';
import { profileDetailsTexts } from './profile/profileDetailsTexts';
import * as receipts from './profile/ReceiptPreference';

export { ConsentsSettingsScreen } from './consents/ConsentsSettingsScreen';
export { LoginScreen } from './login/LoginScreen';
export { NewProfileStack } from './new-profile/NewProfileStack';
export { ChangePasswordScreen } from './profile/ChangePasswordScreen';
export { DeleteProfileScreen } from './profile/DeleteProfileScreen';
export { MyProfileScreen } from './profile/MyProfileScreen';
export { PrivacyScreen } from './profile/PrivacyScreen';

const getReason = () => profileDetailsTexts('signed_out');
export const ProfileDetailsScreen = withRequiredLogin(details.ProfileDetailsScreen, getReason);
export const ReceiptPreference = withRequiredLogin(receipts.ReceiptPreference, getReason);
