import { maybeCompleteAuthSession } from 'expo-web-browser';
import { requestAuthorization, requestRefresh, tradeAnswer } from './identityRequests';
import { ownOrigin } from './ownOrigin';
import type { OAuth2Config, SignInPage, Tokens } from './types';

const CALLBACK_PATH = '/oauth2callback';

export { requestRefresh as refresh, tradeAnswer };

/** A browser can't follow the app's own scheme: the sign-in window comes back to a page of the app's origin. */
export function authorize(config: OAuth2Config, _onPageOpened: (page: SignInPage) => void): Promise<Tokens> {
  return requestAuthorization({ ...config, redirectUrl: ownOrigin + CALLBACK_PATH });
}

/** In the window that the identity provider sends back: hands the answer to the app's window, which closes this one. */
export function completeSignInWindow(): boolean {
  return window.location.pathname === CALLBACK_PATH && maybeCompleteAuthSession().type === 'success';
}
