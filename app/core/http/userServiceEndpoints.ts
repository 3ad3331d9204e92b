import { buildSettings } from '../../platform/buildSettings';
import { urlPath } from './urlPath';

export const USER_SERVICE = `${buildSettings.BASE_URL}/user`;

/** Addresses of the user service, also used by features to build their own. */
export const endpoints = {
  favorites: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/favorites`,
  userDetails: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}`,
  employeeTicketRightsV2: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/v2/employeeticketrights`,
  tickerMessage: (region: string) => urlPath`${USER_SERVICE}/api/messages?region=${region}`,
  registerActivity: () => `${USER_SERVICE}/installations/activity`,
  myPlaces: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/myplaces`,
  myPlacesV2: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/myplaces/v2`,
  customerSegment: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/customer-segment`,
  travellers: (userId: string) => urlPath`${USER_SERVICE}/users/${userId}/travellers`,
};
