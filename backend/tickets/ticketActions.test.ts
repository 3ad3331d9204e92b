/** @jest-environment node */

import { createWorld } from '../createWorld.ts';
import { buySampleContracts } from '../id-tickets/contracts.ts';
import type { Answer, HttpError } from '../router.ts';
import { addOlderTickets } from './addOlderTickets.ts';
import { buyTrip } from './buyTrip.ts';
import { pastTripRoutes } from './pastTrips.ts';
import { ticketActionRoutes } from './ticketActions.ts';
import { tripRoutes } from './trips.ts';

const routes = { ...pastTripRoutes, ...tripRoutes, ...ticketActionRoutes };
const [KARI, SVEN, OLA] = ['100001', '100002', '100003'];

async function begin() {
  const world = createWorld(new Date('2026-12-22T10:00:00Z'));
  const trip = await buyTrip(world, { from: 'OSL', to: 'DRM', date: '2026-12-23T08:00:00+01:00' });
  const call = (userId: string, route: string, body: object = {}): unknown => {
    const request = { headers: { terminalinstallationid: `phone of ${userId}` } };
    const handler = routes[route];
    if (!handler) throw new Error(`Nothing is served at ${route}`);
    try {
      return (handler({ world, body, params: { userId }, userId, request } as never) as Answer).json;
    } catch (error) {
      return (error as HttpError).answer.status;
    }
  };
  const claim = (userId: string, code = 'ABC-123-DEF') =>
    call(userId, 'POST /user/users/:userId/pickupcode/claim', { code });
  const list = (userId: string, kind = '') => {
    const answer = call(userId, `GET /user/users/:userId/trips${kind}`) as { trips?: unknown[] } & unknown[];
    return (answer.trips ?? answer).length;
  };
  const getCodes = (tokens: string[]) => call(OLA, 'POST /user/validationdata', { tokens }) as unknown[];
  const mailReceipt = (userId: string, orderId: string) =>
    call(userId, 'POST /user/users/:userId/receipts', { orderId, email: 'kari@example.com' });
  return { world, trip, claim, list, getCodes, mailReceipt };
}

test('lets one other traveller pick up a sent ticket, and voids its old codes', async () => {
  const { trip, claim, list, getCodes } = await begin();
  const oldTokens = trip.validations.map(({ validationFetchInfo }) => validationFetchInfo.token);
  expect(getCodes(oldTokens)).toHaveLength(2);
  expect(claim(SVEN, 'abc123def')).toEqual({ orderId: 'abc123def' });
  expect(claim(SVEN)).toEqual({ orderId: 'ABC-123-DEF' }); // as if the first answer had been lost
  expect([claim(OLA), claim(KARI)]).toEqual([409, 409]);
  expect([KARI, SVEN, OLA].map((userId) => list(userId))).toEqual([0, 1, 0]);
  expect([KARI, SVEN, OLA].map((userId) => list(userId, '/transferred'))).toEqual([1, 0, 0]);
  expect(getCodes(oldTokens)).toEqual([]);
});

test('refuses to hand over a trip that is cancelled or has begun', async () => {
  const { world, trip, claim, list } = await begin();
  trip.isCancelled = true;
  expect(claim(SVEN)).toBe(409);
  trip.isCancelled = false;
  world.now = () => new Date(trip.earliestValidFrom);
  expect(claim(SVEN)).toBe(409);
  expect(list(KARI)).toBe(1);
  expect(claim(SVEN, 'XXX-XXX-XXX')).toBe(404);
});

test('mails receipts for every kind of ticket, but not for other travellers’ tickets', async () => {
  const { world, trip, mailReceipt } = await begin();
  addOlderTickets(world);
  buySampleContracts(world);
  const orderIds = [trip.orderId, 'AB12CD31', 'ENT7001'];
  expect(orderIds.map((orderId) => mailReceipt(KARI, orderId))).toEqual(
    orderIds.map(() => ({ sentTo: 'kari@example.com' })),
  );
  expect(orderIds.map((orderId) => mailReceipt(SVEN, orderId))).toEqual([404, 404, 404]);
});
