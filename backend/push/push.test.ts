/** @jest-environment node */
import { createWorld } from '../createWorld.ts';
import { findHandler } from '../router.ts';
import { routes } from '../routes.ts';
import { getStop } from '../travel/stops.ts';
import { getPushes } from './pushMessages.ts';

const world = createWorld(new Date('2026-12-22T10:00:00Z'));
const [KARI, SVEN] = ['100001', '100002'];

async function ask(userId: string | undefined, method: string, path: string, body: object = {}) {
  const found = findHandler(routes, method, path);
  if (!found) throw new Error(`${method} ${path}`);
  return (await found.handler({ world, body, userId, params: found.params } as never)).json as never;
}

const station = (key: string) => ({ code: getStop(key).reference.code, name: getStop(key).name });

const getLines = async (to: string, days: string[], startTime = '0700', endTime = '0900') => {
  const weekdays = Object.fromEntries(days.map((day) => [day, true]));
  const body = { from: station('OSL'), to: station(to), startTime, endTime, weekdays };
  return (await ask(KARI, 'POST', '/push/available-lines-for-subscription', body)) as { id?: string; name: string }[];
};

test('lists only lines that run between the stations at the chosen times', async () => {
  expect(await getLines('HAM', ['monday'])).toEqual([
    { id: expect.any(String), name: 'RE10', finalDestination: 'Lillehammer', colors: { background: '00685e' } },
    { name: 'F6', finalDestination: 'Trondheim S', colors: { background: '#00685e' } },
  ]);
  expect(await getLines('HAM', ['monday'], '0210', '0230')).toEqual([]);
  const hasCommuterTrain = async (day: string) => (await getLines('ASK', [day])).some(({ name }) => name === 'R14');
  expect([await hasCommuterTrain('friday'), await hasCommuterTrain('saturday')]).toEqual([true, false]);
});

test('links a phone to the traveller who signed in last, and shows alerts only to their owner', async () => {
  for (const userId of [KARI, SVEN]) await ask(userId, 'POST', `/push/users/${userId}/token`, { pushToken: 't' });
  expect([...getPushes(world).tokens]).toEqual([['t', SVEN]]);

  const ALERTS = '/subscription/period-subscriptions';
  const alert = {
    ...{ fromNsrCode: '1', toNsrCode: '2', fromStationName: 'Oslo S', toStationName: 'Hamar' },
    ...{ startTime: '07:00', endTime: '09:00', weekdays: ['MONDAY'], lineIds: ['RE10'] },
  };
  const { id } = (await ask(KARI, 'POST', ALERTS, { ...alert, language: 'no' })) as { id: number };
  expect(await ask(KARI, 'GET', ALERTS)).toEqual([{ id, ...alert }]);
  expect(await ask(SVEN, 'GET', ALERTS)).toEqual([]);
  await expect(ask(SVEN, 'DELETE', `${ALERTS}/${id}`)).rejects.toThrow('There is no such subscription');
  await expect(ask(undefined, 'GET', ALERTS)).rejects.toThrow('Sign in first');
});
