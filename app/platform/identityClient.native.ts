import { Platform } from 'react-native';
import { exchangeCodeForTokens, requestAuthorization, requestRefresh } from './identityRequests';
import type { OAuth2Config, SignInPage, Tokens } from './types';

export { exchangeCodeForTokens, requestRefresh as refresh };

/**
 * Android can't tell a closed page from a traveller who fetches a code elsewhere: returning to the app counts as
 * cancelling. `onPageOpened` gets what is needed to accept a later answer.
 */
export function authorize(config: OAuth2Config, onPageOpened: (page: SignInPage) => void): Promise<Tokens> {
  return requestAuthorization(config, Platform.OS === 'android' ? onPageOpened : undefined);
}

/** Always false: on phones the provider's page covers the app instead of opening a window. */
export const completeSignInWindow = (): boolean => false;
