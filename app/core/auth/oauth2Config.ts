import { buildSettings } from '../../platform/buildSettings';
import type { OAuth2Config } from '../../platform/types';
import { getLanguage, isUsingNorwegianLanguage } from '../texts/currentLanguage';

export type Site = 'no' | 'se';

/** How the OpenID Connect client reaches one policy of the identity provider. */
export function oauth2Config(
  policy: string = buildSettings.B2C_SIGN_IN,
  forceLogin = false,
  site: Site = 'no',
): OAuth2Config {
  const endpoint = `${buildSettings.B2C_BASE_URL}/${policy}/oauth2/v2.0`;
  return {
    authorizationEndpoint: `${endpoint}/authorize`,
    tokenEndpoint: `${endpoint}/token`,
    clientId: buildSettings.B2C_CLIENT_ID,
    redirectUrl: 'com.tavo://oauth2callback/',
    scopes: ['openid', 'profile', 'email', 'offline_access', buildSettings.B2C_API_SCOPE],
    additionalParameters: {
      ui_locales: isUsingNorwegianLanguage() ? 'nb' : getLanguage(),
      site,
      ...(forceLogin && { prompt: 'login' }),
    },
  };
}
