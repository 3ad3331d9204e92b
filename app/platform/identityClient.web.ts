import { maybeCompleteAuthSession } from 'expo-web-browser';
import { exchangeCodeForTokens, requestAuthorization, requestRefresh } from './identityRequests';
import { ownOrigin } from './ownOrigin';
import type { OAuth2Config, SignInPage, Tokens } from './types';

const CALLBACK_PATH = '/oauth2callback';

export { exchangeCodeForTokens, requestRefresh as refresh };

/** Browsers can't open the app's scheme, so the sign-in window returns to a page of the app's own origin. */
export function authorize(config: OAuth2Config, _onPageOpened: (page: SignInPage) => void): Promise<Tokens> {
  return requestAuthorization({ ...config, redirectUrl: ownOrigin + CALLBACK_PATH });
}

/** Runs in the window that returns from the provider: passes the answer to the app's window, which closes this one. */
export function completeSignInWindow(): boolean {
  return window.location.pathname === CALLBACK_PATH && maybeCompleteAuthSession().type === 'success';
}
