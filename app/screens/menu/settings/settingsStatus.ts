import { type ConsentSettings, readConsents } from '../../../core/consents/consentSettings';
import type { PermissionStatus } from '../../../platform/types';
import type { LocationAuthorizationStatus } from '../../../travel/places/position/locationPermission';
import { menuTexts } from '../menuTexts';

export const getLocationStatusText = (status: LocationAuthorizationStatus): string => {
  if (status === 'authorized') return menuTexts('allowed');
  return menuTexts(status === 'denied' ? 'not_allowed' : 'not_given');
};

export const getNotificationStatusText = (status: PermissionStatus): string => {
  if (status === 'granted') return menuTexts('allowed');
  return menuTexts(status === 'blocked' ? 'not_allowed' : 'not_given');
};

export function getCookiesStateText(settings: ConsentSettings | null): string {
  const { statistics, marketing } = readConsents(settings);
  if (statistics) return menuTexts(marketing ? 'accept_all_cookies' : 'statistics_and_analysis_cookies');
  return menuTexts(marketing ? 'marketing_cookies' : 'only_necessary_cookies');
}
