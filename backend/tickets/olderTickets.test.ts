/** @jest-environment node */
import { createWorld } from '../createWorld.ts';
import { getPayments } from '../orders/payments.ts';
import type { Answer, HttpError } from '../router.ts';
import { olderTicketRoutes } from './olderTicketRoutes.ts';
import { findOlderTickets } from './olderTickets.ts';

const KARI = '100001';

function begin() {
  const world = createWorld(new Date('2026-12-22T10:00:00Z'), 'olderTickets');
  const call = (route: string, ticketId: string, phone = 'a', userId = KARI): unknown => {
    const request = { headers: { terminalinstallationid: phone } };
    const params = { userId, ticketId };
    const handler = olderTicketRoutes[route.replace(' ', ' /user/users/:userId/tickets/:ticketId/')];
    if (!handler) throw new Error(`Nothing is served at ${route}`);
    try {
      return (handler({ world, params, userId, request } as never) as Answer).json;
    } catch (error) {
      return (error as HttpError).answer.status;
    }
  };
  const getTokens = (phone: string) =>
    (findOlderTickets(world, KARI, 'active', phone) as { validationData?: { token: string } }[]).map(
      ({ validationData }) => validationData?.token,
    );
  return { world, call, getTokens };
}

test('gives an older ticket codes on one phone only, and new codes after a move', () => {
  const { call, getTokens } = begin();
  expect(getTokens('a')).toEqual(['o1', 'o2', 'o3', undefined]);
  expect(getTokens('b')).toEqual([undefined, undefined, undefined, undefined]);
  expect(call('POST transfer', '77001231', 'b')).toEqual({});
  expect(getTokens('a')[0]).toBeUndefined();
  expect(getTokens('b')[0]).not.toBe('o1');
});

test('refunds an older ticket once, only to its owner, and only if refundable', () => {
  const { world, call } = begin();
  const refund = (ticketId: string, userId?: string) => call('POST refund', ticketId, 'a', userId);
  expect([refund('77 001 231', '100002'), refund('77 001 232')]).toEqual([404, 409]);
  expect([refund('77 001 231'), refund('77 001 231')]).toEqual([{}, {}]);
  expect(getPayments(world).refunds.map(({ value }) => value)).toEqual([10_450]);
  expect(call('POST verify', '77 001 231')).toBe(409);
});
