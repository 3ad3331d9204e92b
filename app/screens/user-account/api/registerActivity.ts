import { hasPushPermissionForApp } from '../../../core/device/hostBridge';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/userServiceEndpoints';
import { getRegion, isNorway } from '../../../core/texts/appRegionState';
import { permissions } from '../../../platform/permissions';

/** Tells the backend that the app is in use, with its region and permissions. */
export async function registerActivity(): Promise<unknown> {
  const hasPushActivated = await hasPushPermissionForApp();
  const hasLocationServicesActivated = (await permissions.checkLocation()) === 'granted';
  const region = isNorway(await getRegion()) ? 'no' : 'se';
  return baseFetch(endpoints.registerActivity(), {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify({ region, hasPushActivated, hasLocationServicesActivated }),
  });
}
