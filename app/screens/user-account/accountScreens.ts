// One bundle for all these exports, because code shared between bundles would load at start-up.
import { withRequiredLogin } from './login/withRequiredLogin';
import * as details from './profile/ProfileDetailsScreen';
import { profileDetailsTexts } from './profile/profileDetailsTexts';

export { ConsentsSettingsScreen } from './consents/ConsentsSettingsScreen';
export { LoginScreen } from './login/LoginScreen';
export { NewProfileStack } from './new-profile/NewProfileStack';
export { ChangePasswordScreen } from './profile/ChangePasswordScreen';
export { DeleteProfileScreen } from './profile/DeleteProfileScreen';
export { MyProfileScreen } from './profile/MyProfileScreen';
export { PrivacyScreen } from './profile/PrivacyScreen';
export { ReceiptPreference } from './profile/ReceiptPreference';

export const ProfileDetailsScreen = withRequiredLogin(details.ProfileDetailsScreen, () =>
  profileDetailsTexts('signed_out'),
);
