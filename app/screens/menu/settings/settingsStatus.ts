import { type ConsentSettings, readConsents } from '../../../core/consents/consentSettings';
import type { PermissionStatus } from '../../../platform/types';
import type { LocationAuthorizationStatus } from '../../../travel/places/position/locationPermission';
import { menuSettingsTexts } from './menuSettingsTexts';

export const getLocationStatusText = (status: LocationAuthorizationStatus): string => {
  if (status === 'authorized') return menuSettingsTexts('allowed');
  return menuSettingsTexts(status === 'denied' ? 'not_allowed' : 'not_given');
};

export const getNotificationStatusText = (status: PermissionStatus): string => {
  if (status === 'granted') return menuSettingsTexts('allowed');
  return menuSettingsTexts(status === 'blocked' ? 'not_allowed' : 'not_given');
};

export function getCookiesStateText(settings: ConsentSettings | null): string {
  const { statistics, marketing } = readConsents(settings);
  if (statistics) return menuSettingsTexts(marketing ? 'accept_all_cookies' : 'statistics_and_analysis_cookies');
  return menuSettingsTexts(marketing ? 'marketing_cookies' : 'only_necessary_cookies');
}
