import { randomUUID } from 'node:crypto';
import { findOpenOrder } from '../orders/orderStore.ts';
import { createPeriodOrder, describeDays, type OnSale, offerProduct } from '../orders/periodSales.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { getHoldings } from '../tickets/olderTickets.ts';
import { type BoughtTrip, getTrips, isHeldBy } from '../tickets/trips.ts';
import { describeOrder } from './orderAnswer.ts';

const MINUTE = 60_000;
const MINUTES_OF_DAY = 24 * 60;

interface SeasonInformation {
  ticketDescription?: string;
  from?: string;
  to?: string;
  zones?: string[];
}

interface RenewedTicket extends Pick<BoughtTrip, 'earliestValidFrom' | 'latestValidTo' | 'totalPrice'> {
  seasonAndZoneTicketInformation?: unknown;
  validations: { operator?: unknown; passengerDescription?: string }[];
}

/** Converts an older season ticket to the format of newer ones. */
const fromOlderTicket = ({ from, to, ticket }: ReturnType<typeof getHoldings>[number]): RenewedTicket => ({
  earliestValidFrom: new Date(from).toISOString(),
  latestValidTo: new Date(to).toISOString(),
  seasonAndZoneTicketInformation: {
    ticketDescription: ticket.periodTicketName,
    from: ticket.stationFrom,
    to: ticket.stationTo,
  },
  totalPrice: { value: ticket.price.price, currency: 'NOK' },
  validations: [
    {
      operator: { id: ticket.operator, displayName: ticket.operatorDisplayName },
      passengerDescription: String(ticket.passengerCategoryDescription),
    },
  ],
});

/** The same season ticket as a product on sale. */
function toProduct(trip: RenewedTicket, validFrom: string): OnSale {
  const {
    ticketDescription = '30-dagersbillett',
    zones,
    ...ends
  } = trip.seasonAndZoneTicketInformation as SeasonInformation;
  const minutes = Math.round((Date.parse(trip.latestValidTo) - Date.parse(trip.earliestValidFrom)) / MINUTE);
  const [from = '', to = ''] = zones ? [zones[0], zones.at(-1)] : [ends.from, ends.to];
  const [validation] = trip.validations;
  const { id: operator, displayName } = (validation?.operator ?? {}) as { id?: string; displayName?: string };
  const amountInOere = trip.totalPrice?.value ?? 0;
  const detail = {
    passengerType: 'ADULT',
    passengerCategory: validation?.passengerDescription ?? 'Voksen',
    productDescription: ticketDescription,
    ...{ amountInOere, discountInfos: null },
  };
  const product = {
    id: randomUUID(),
    operator: operator ?? '',
    operatorName: displayName ?? '',
    description: ticketDescription,
    validFrom,
    durationDetails: { ...describeDays(Math.round(minutes / MINUTES_OF_DAY)), durationInMinutes: minutes },
    zoneData: { description: zones?.join(', ') ?? '', from, to, fromId: from, toId: to },
    supplementProducts: [],
    priceOptions: [{ amountInOere, details: [detail] }],
  };
  return { product, minutes, isForOthers: false, ...(trip.totalPrice?.currency === 'SEK' && { currency: 'SEK' }) };
}

/** Orders a season ticket that the traveller holds or held. */
function renew(call: Call, find: (userId: string) => RenewedTicket | undefined, validFrom: string) {
  const { world, userId } = call;
  if (!userId) throw new HttpError(401, 'Logg inn først');
  const trip = find(userId);
  if (!trip?.seasonAndZoneTicketInformation) throw new HttpError(404, 'Vi finner ikke billetten');
  const { id } = offerProduct(call, toProduct(trip, validFrom));
  return { json: { id: createPeriodOrder(world, id, userId).id } };
}

const PERIOD_TICKETS = '/booking/api/period-ticket';

export const renewalRoutes: Routes = {
  [`POST ${PERIOD_TICKETS}/renew`]: (call) => {
    const isWanted = ({ externalReferences = [] }: BoughtTrip) =>
      externalReferences.some(({ id }) => id === call.body.orderId);
    const find = (userId: string) => getTrips(call.world).find((one) => isHeldBy(userId, one) && isWanted(one));
    return renew(call, find, call.body.validFrom);
  },
  [`POST ${PERIOD_TICKETS}/renew-old`]: (call) => {
    const isWanted = (userId: string) => (one: ReturnType<typeof getHoldings>[number]) =>
      one.userId === userId && one.ticket.orderId === call.body.orderId;
    const find = (userId: string) => getHoldings(call.world).filter(isWanted(userId)).map(fromOlderTicket)[0];
    return renew(call, find, call.body.validTo);
  },
  [`PUT ${PERIOD_TICKETS}/orders/:id/valid-from`]: ({ world, params, userId, body }) => {
    const order = findOpenOrder(world, params.id, userId);
    if (!order.period) throw new HttpError(400, 'Bestillingen har ingen periodebillett');
    order.period.product = { ...order.period.product, validFrom: body.validFrom };
    return { json: describeOrder(world, order) };
  },
};
