import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { buildSettings } from '../../../platform/buildSettings';

const USER_DATA_SERVICE = `${buildSettings.BASE_URL}/user-data`;

export const deleteUserProfile = (userId: string): Promise<unknown> =>
  baseFetch(urlPath`${USER_DATA_SERVICE}/delete/${userId}`, {
    method: 'POST',
    headers: { Accept: 'application/json' },
  });
