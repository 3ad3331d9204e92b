import { host } from '../../../platform/host';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { updatePushToken } from './updatePushToken';

const getPushToken = jest.spyOn(host.PushBridge, 'getPushToken');

test('registers a push token once for the current traveller, and again after a failure', async () => {
  const network = fakeNetwork(networkFailure);
  const getUsers = () => network.requests.map(({ url }) => /users\/(\w+)/.exec(url)?.[1]);
  getPushToken.mockResolvedValue(null);
  await updatePushToken('kari');
  expect(network.requests).toEqual([]);

  getPushToken.mockResolvedValue('t1');
  await updatePushToken('kari');
  network.answer = () => jsonResponse({});
  await updatePushToken('kari');
  await updatePushToken('kari');
  expect(getUsers()).toEqual(['kari', 'kari']);
  expect(network.requests[1]).toMatchObject({ method: 'POST', body: { pushToken: 't1' } });

  let tellToken = (_token: string) => {};
  getPushToken.mockReturnValueOnce(
    new Promise((resolve) => {
      tellToken = resolve;
    }),
  );
  const late = updatePushToken('kari');
  await updatePushToken('sven');
  tellToken('t1');
  await late;
  expect(getUsers()).toEqual(['kari', 'kari', 'sven']);
});

test('registers an iPhone’s push token even if the token comes later than the permission', async () => {
  jest.useFakeTimers();
  const network = fakeNetwork(() => jsonResponse({}));
  jest.spyOn(host.BrenkNativeBridge, 'hasPushPermissionForApp').mockResolvedValue(true);
  getPushToken.mockResolvedValue(null);
  updatePushToken('nora');
  await jest.advanceTimersByTimeAsync(900);
  getPushToken.mockResolvedValue('t2');
  await jest.advanceTimersByTimeAsync(200);
  jest.useRealTimers();
  expect(network.requests).toMatchObject([{ method: 'POST', body: { pushToken: 't2' } }]);
});
