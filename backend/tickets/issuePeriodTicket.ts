import moment from 'moment-timezone';
import type { Order } from '../orders/orderStore.ts';
import type { PeriodPurchase } from '../orders/periodSales.ts';
import type { World } from '../world.ts';
import type { BoughtTrip } from './trips.ts';

const toIso = (time: number) => new Date(time).toISOString();

const describePassengers = (categories: string[]): string =>
  [...new Set(categories)]
    .map((category) => `${categories.filter((one) => one === category).length} ${category.toLowerCase()}`)
    .join(', ');

/** The ticket of a paid order without a journey. */
export function issuePeriodTicket(
  world: World,
  order: Order,
  { product, minutes, isForOthers, ticketId }: PeriodPurchase,
): BoughtTrip {
  const now = world.now().getTime();
  const start = Math.max(now, Date.parse(`${product.validFrom}${getOffset(product.validFrom)}`));
  const [validFrom, validTo] = [toIso(start), toIso(getEnd(start, minutes))];
  const details = product.priceOptions[0]?.details ?? [];
  const { operator, operatorName, description, zoneData } = product;
  const isBus = operator === 'TAVO_BUSS';
  const zones = zoneData.description ? zoneData.description.split(', ') : [];
  const isSeasonTicket = product.durationDetails?.duration !== 'HOUR';
  const [from, to] = [zoneData.from, zoneData.to];
  return {
    orderId: ticketId,
    buyerUserId: order.userId,
    numberOfPassengers: details.length,
    earliestValidFrom: validFrom,
    latestValidTo: validTo,
    readyFrom: toIso(now + world.timeToIssue),
    externalReferences: [{ id: `${isBus ? 'basket' : 'entur'}-${order.id}`, source: isBus ? 'TURNIT' : 'ENTUR' }],
    totalPrice: { value: order.value, currency: order.currency },
    seasonAndZoneTicketInformation: {
      ...(isSeasonTicket
        ? { type: `SEASON_TICKET_${zones.length > 0 ? 'ZONE' : 'STATION'}_BASED`, ticketDescription: description }
        : { type: 'SINGLE_TICKET_ZONE_BASED' }),
      ...(zones.length > 0 ? { zones } : { from, to }),
      ...(isSeasonTicket && operator === 'VOVAV' && { isEligibleForExtraZones: true }),
      passengerDescription: describePassengers(details.map(({ passengerCategory }) => passengerCategory)),
      operator: operatorName,
      ...(isForOthers && { sendToOthersType: 'TRANSFERABLE' }),
    },
    validations: details.map(({ passengerCategory, passengerType }, index) => ({
      ticketId: `${ticketId}-${index + 1}`,
      ...{ validFrom, validTo, passengerType },
      passengerDescription: passengerCategory,
      productName: description,
      operator: { id: operator, displayName: operatorName },
      journey: { from, to, journeyType: isSeasonTicket ? 'SEASON_STATION' : 'ZONE', zones },
      belongsTo: { belongsOn: 'CURRENT_DEVICE' },
      distributionReference: { id: `${ticketId}-${index + 1}` },
      validationFetchInfo: {
        token: `${order.id}-${index + 1}`,
        ...{ fetchFrom: validFrom, fetchTo: validTo },
        operatingTimeOffsetInMinutes: isSeasonTicket ? 240 : 0,
      },
    })),
  };
}

const DAY = 24 * 60;

/** Whole days end at the same clock time, even if the clocks change in between. */
const getEnd = (start: number, minutes: number): number =>
  moment
    .tz(start, 'Europe/Oslo')
    .add(Math.floor(minutes / DAY), 'days')
    .add(minutes % DAY, 'minutes')
    .valueOf();

/** The offset to add to a local time in Oslo; empty if it has one. */
export function getOffset(time: string): string {
  if (/(Z|[+-]\d\d:\d\d)$/.test(time)) return '';
  const name = new Intl.DateTimeFormat('en', { timeZone: 'Europe/Oslo', timeZoneName: 'longOffset' })
    .formatToParts(new Date(`${time}Z`))
    .find(({ type }) => type === 'timeZoneName');
  return name?.value.replace('GMT', '') || 'Z';
}
