import { expect } from '@playwright/test';
import { getBeginning, getSales, isPaid } from '../backend/orders/orderStore.ts';
import type { Backend } from '../backend/startBackend.ts';
import { findFlexTicketsFor } from '../backend/tickets/flexTickets.ts';
import { getScreenSnapshots } from './screenSnapshots.ts';

/** The option to pay anyway, in Norwegian, Swedish and English. */
const USUAL_PAYMENT = /^(Vanlig betaling|Vanlig betalning|Regular payment)/;

/** Nobody pays for a journey covered by their flex ticket, unless they chose to. */
export function expectFlexTicketUsed({ world }: Backend): void {
  if (getScreenSnapshots(world).some(({ press }) => USUAL_PAYMENT.test(press))) return;
  const paid = [...getSales(world).orders.values()].filter((order) => isPaid(order) && order.value > 0);
  const found = paid.flatMap((order) => {
    const isHeld = ({ userId, readyFrom }: { userId: string; readyFrom: number }) =>
      userId === order.userId && readyFrom < getBeginning(order);
    return order.journeys
      .map((segments) => segments.map(({ ticket }) => ticket.ride))
      .filter((rides) => findFlexTicketsFor(world, rides).some(isHeld))
      .map((rides) => `${order.value} øre for what a flex ticket covers, from ${rides[0]?.from.displayName}`);
  });
  expect(found).toEqual([]);
}
