import { describePeriod, getPeriods, isPeriodOver, type Period } from '../discounts/stepfare.ts';
import { findOpenOrder } from '../orders/orderStore.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { describeOrder } from './orderAnswer.ts';

function getOwn({ world, userId }: Call): Period[] {
  if (!userId) throw new HttpError(401, 'Logg inn først');
  return getPeriods(world).filter((period) => period.userId === userId);
}

function findOwn(call: Call): Period {
  const period = getOwn(call).find(({ id }) => String(id) === call.params.id);
  if (!period) throw new HttpError(404, 'Perioden finnes ikke');
  return period;
}

/** The choice can be changed until the order is paid. */
function choose({ world, userId }: Call, orderId: string | undefined, isOn: boolean) {
  const order = findOpenOrder(world, orderId, userId);
  order.startsStepfare = isOn;
  return order;
}

const PERIOD = '/stepfare/periods/:id';

export const stepfareRoutes: Routes = {
  'GET /stepfare/periods': (call) => {
    const { world, url } = call;
    const isExpired = url.searchParams.get('status') === 'EXPIRED';
    const isNorway = url.searchParams.get('region') === 'NORWAY';
    const periods = getOwn(call).filter((period) => isNorway && isPeriodOver(world, period) === isExpired);
    return { json: periods.map((period) => describePeriod(world, period)) };
  },
  [`GET ${PERIOD}`]: (call) => ({ json: describePeriod(call.world, findOwn(call)) }),
  [`PUT ${PERIOD}/end`]: (call) => {
    const period = findOwn(call);
    period.endDate = call.world.now().toISOString();
    return { json: describePeriod(call.world, period) };
  },
  [`GET ${PERIOD}/transfer`]: (call) => ({ json: { availableTransfersLeft: findOwn(call).movesLeft } }),
  [`POST ${PERIOD}/transfer`]: (call) => {
    const period = findOwn(call);
    if (period.movesLeft <= 0) throw new HttpError(409, 'Perioden kan ikke flyttes flere ganger');
    period.movesLeft -= 1;
    period.isHere = true;
    return { json: describePeriod(call.world, period) };
  },
  'GET /stepfare/trips': (call) => {
    const orderIds = (call.url.searchParams.get('orderIds') ?? '').split(',');
    const trips = getOwn(call).flatMap((period) => period.trips);
    return { json: trips.filter(({ orderId }) => orderIds.includes(orderId)) };
  },
  'POST /stepfare/orders/activate': (call) => {
    choose(call, call.body.bookingOrderId, call.body.activate);
    return { json: { activate: call.body.activate } };
  },
  'POST /booking/api/v2/orders/:id/activate-ladderfare': (call) => ({
    json: describeOrder(call.world, choose(call, call.params.id, call.body.activateLadderfare)),
  }),
};
