import { urlPath } from '../../../core/http/urlPath';
import { buildSettings } from '../../../platform/buildSettings';

const userService = `${buildSettings.BASE_URL}/user`;

export const ticketEndpoints = {
  trips: (userId: string) => urlPath`${userService}/users/${userId}/trips`,
  trip: (userId: string, orderId: string) => urlPath`${userService}/users/${userId}/trips/${orderId}`,
  voiceOfNorway: () => `${userService}/voice-of-norway`,
  validationData: () => `${userService}/validationdata`,
};
