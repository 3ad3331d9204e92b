import { settle } from '../../testing/settle';

const DAY = 24 * 3_600_000;

test('keeps an order that may be paid even if the phone’s clock is two days ahead', async () => {
  jest.resetModules();
  const { keyValueStore } = require('../../platform/keyValueStore') as typeof import('../../platform/keyValueStore');
  const order = { orderId: '1', kind: 'JOURNEY', travelTimes: [], userId: '7' };
  const keptSince = new Date(Date.now() - 2 * DAY - 60_000).toISOString();
  const state = { isRefused: false, isGivenUp: false, isFoundPaid: false };
  await keyValueStore.setItem('clock-lead', `${-2 * DAY}`);
  await keyValueStore.setItem('kept-orders', JSON.stringify([{ ...order, ...state, keptSince }]));
  const { keptOrdersAtom } = require('./keptOrders') as typeof import('./keptOrders');
  const { appStore } = require('../../core/state/appStore') as typeof import('../../core/state/appStore');
  await settle(); // until something is drawn
  appStore.sub(keptOrdersAtom, () => {});
  await settle();
  expect(appStore.get(keptOrdersAtom)).toMatchObject([order]);
});
