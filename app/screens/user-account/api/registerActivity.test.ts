import { keyValueStore } from '../../../platform/keyValueStore';
import { permissions } from '../../../platform/permissions';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { registerActivity } from './registerActivity';

test.each([
  ['nothing', null, 'no'],
  ['Norway', '"norway"', 'no'],
  ['Sweden', '"sweden"', 'se'],
])('tells the backend where the app is used, with %s stored', async (_name, stored, region) => {
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('granted');
  if (stored) await keyValueStore.setItem('APP_REGION', stored);
  const { requests } = fakeNetwork();
  await registerActivity();
  expect(requests[0]?.body).toEqual({ region, hasPushActivated: false, hasLocationServicesActivated: true });
});
