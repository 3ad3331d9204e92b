import { showAlert } from '../../../components/dialogs/useAlertState';
import { loginTexts } from './loginTexts';

/** After a failed change of the account, the provider may have saved the change all the same. */
export const showSignInFailure = (error: unknown, isLogin: boolean): void =>
  showAlert({ defaultText: loginTexts(isLogin ? 'login_failed' : 'change_unconfirmed'), error });
