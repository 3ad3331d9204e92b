import { Platform } from 'react-native';
import { requestAuthorization, requestRefresh, tradeAnswer } from './identityRequests';
import type { OAuth2Config, SignInPage, Tokens } from './types';

export { requestRefresh as refresh, tradeAnswer };

/**
 * Android can't tell a page that was closed from one that waits while the traveller looks for a code: whoever comes back to the
 * app has cancelled. `onPageOpened` gets what an answer needs that comes later.
 */
export function authorize(config: OAuth2Config, onPageOpened: (page: SignInPage) => void): Promise<Tokens> {
  return requestAuthorization(config, Platform.OS === 'android' ? onPageOpened : undefined);
}

/** On phones the identity provider's page lies over the app, which never runs in a window of its own. */
export const completeSignInWindow = (): boolean => false;
