import { buildSettings } from '../../platform/buildSettings';
import { urlPath } from './urlPath';

const PUSH_SERVICE = `${buildSettings.BASE_URL}/push`;

export const endpoints = {
  messages: (userId: string) => urlPath`${PUSH_SERVICE}/users/${userId}/messages`,
  token: (userId: string) => urlPath`${PUSH_SERVICE}/users/${userId}/token`,
  availableLines: () => `${PUSH_SERVICE}/available-lines-for-subscription`,
};
