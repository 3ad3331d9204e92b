import { randomUUID } from 'node:crypto';
import { getPayments } from '../orders/payments.ts';
import { type Call, HttpError, ownUserId, type Routes } from '../router.ts';
import { getHoldings, toLocalTime } from './olderTickets.ts';

function findOwn(call: Call) {
  const userId = ownUserId(call);
  const wanted = call.params.ticketId?.replace(/\s/g, '');
  const holding = getHoldings(call.world).find(
    (one) => one.userId === userId && one.ticket.ticketId.replace(/\s/g, '') === wanted,
  );
  if (!holding) throw new HttpError(404, 'Vi finner ikke billetten');
  return holding;
}

type Holding = ReturnType<typeof findOwn>;

/** The fee for a refund, in øre. */
const FEE = 2500;

const describeRefund = ({ ticket: { price, isBusTicket } }: Holding) => {
  const fee = isBusTicket ? 0 : Math.min(FEE, price.price);
  return {
    fee,
    ticketPrice: price.price,
    refundAmount: price.price - fee,
    explanation: 'Du kan avbestille frem til avgang. Pengene kommer tilbake på samme måte som du betalte.',
  };
};

const isOver = ({ ticket, to }: Holding, { world }: Call) => Boolean(ticket.cancelledAt) || to <= world.now().getTime();

const TICKET = '/user/users/:userId/tickets/:ticketId';

export const olderTicketRoutes: Routes = {
  [`GET ${TICKET}/refund-options`]: (call) => ({ json: describeRefund(findOwn(call)) }),

  /** Refunds only once, even if it is called several times. */
  [`POST ${TICKET}/refund`]: (call) => {
    const { world, request } = call;
    const holding = findOwn(call);
    const { ticket, from } = holding;
    const payments = getPayments(world);
    if (!ticket.cancelledAt) {
      const now = world.now().getTime();
      if (!ticket.isCancellable || from <= now) throw new HttpError(409, 'Billetten kan ikke avbestilles');
      ticket.cancelledAt = toLocalTime(now);
      const { refundAmount: value } = describeRefund(holding);
      payments.refunds.push({ orderId: ticket.orderId, itineraryId: undefined, value, currency: 'NOK' });
    }
    if (payments.lostRefunds > 0) {
      payments.lostRefunds -= 1;
      request.socket.destroy();
    }
    return { json: {} };
  },

  [`GET ${TICKET}/transfer-options`]: (call) => {
    const transferable = !isOver(findOwn(call), call);
    return {
      json: {
        transferable,
        explanation: transferable
          ? 'Når du flytter billetten hit, kan du ikke lenger vise den på den andre telefonen.'
          : 'Billetten kan ikke lenger flyttes',
      },
    };
  },

  /** The codes on the other phone become invalid. */
  [`POST ${TICKET}/transfer`]: (call) => {
    const holding = findOwn(call);
    if (isOver(holding, call)) throw new HttpError(409, 'Billetten kan ikke lenger flyttes');
    holding.installationId = String(call.request.headers.terminalinstallationid);
    holding.ticket.validationData.token = randomUUID();
    return { json: {} };
  },

  [`POST ${TICKET}/verify`]: (call) => {
    if (isOver(findOwn(call), call)) throw new HttpError(409, 'Billetten gjelder ikke lenger');
    return { json: {} };
  },
};
