import { randomUUID } from 'node:crypto';
import { findZoneOf, getZones } from '../location/zones.ts';
import { ORE_PER_KRONE, PRIVATE_CONTRACT } from '../orders/journeyPrices.ts';
import { createPeriodOrder, describeDays, offerProduct, type Supplement } from '../orders/periodSales.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { findStop } from '../travel/references.ts';
import { getDistance, type Stop } from '../travel/stops.ts';
import { searchTrainSweden, swedishOperators } from './flexTicketSales.ts';
import { localOperators } from './zoneTickets.ts';

const MINUTES_OF_DAY = 24 * 60;

const passengers = [
  {
    ...{ type: 'ADULT', name: 'Voksen', share: 1 },
    ...{ shortDescription: 'Fra 18 år', description: 'Alle fra og med 18 år.' },
  },
  {
    ...{ type: 'STUDENT', name: 'Student', share: 0.6 },
    ...{ shortDescription: 'Under 30 år', description: 'Studenter under 30 år med gyldig studentbevis.' },
  },
  {
    ...{ type: 'SENIOR_CITIZEN', name: 'Honnør', share: 0.5 },
    ...{ shortDescription: 'Fra 67 år', description: 'Alle fra og med 67 år, og deg som har honnørkort.' },
  },
];

/** `share` multiplies the price for 30 days. */
const durations = [
  { days: 7, share: 0.35 },
  { days: 30, share: 1 },
  { days: 365, share: 10 },
];

const TRAIN = { id: 'TAVO_TOG', name: 'Tavo', description: 'tog i Norge', modes: ['TRAIN'] };
const BUS = { id: 'TAVO_BUSS', name: 'Tavo Buss', description: 'busser i Norge', modes: ['BUS'] };

interface Way {
  operator: typeof TRAIN;
  /** The price for an adult and 30 days. */
  kroner: number;
  from: { id: string; name: string };
  to: { id: string; name: string };
  /** Empty for tickets between two stations. */
  zones: string[];
  validFrom: string;
  supplements?: Supplement[];
}

interface Category {
  type: string;
  name: string;
  share: number;
  shortDescription: string;
  description: string;
}

/** Offers a product for each kind of passenger and each duration. */
function offerProducts(call: Call, way: Way, categories: Category[], contractId?: string) {
  const { operator, from, to, zones, supplements = [] } = way;
  return categories.flatMap((category) =>
    durations.map(({ days, share }) => {
      const fullPrice = Math.round(way.kroner * share) * ORE_PER_KRONE;
      const price = Math.round((fullPrice * category.share) / ORE_PER_KRONE) * ORE_PER_KRONE;
      const description = `${days}-dagersbillett`;
      const supplementProducts = days === 30 ? supplements.map((one) => ({ ...one, id: randomUUID() })) : [];
      const { id } = offerProduct(call, {
        product: {
          id: randomUUID(),
          operator: operator.id,
          operatorName: operator.name,
          description,
          validFrom: way.validFrom,
          durationDetails: describeDays(days),
          zoneData: { description: zones.join(', '), from: from.name, to: to.name, fromId: from.id, toId: to.id },
          supplementProducts,
          priceOptions: [
            {
              amountInOere: price,
              details: [
                {
                  ...{ passengerType: category.type, passengerCategory: category.name },
                  ...{ productDescription: description, amountInOere: price, discountInfos: null },
                },
              ],
            },
          ],
        },
        minutes: days * MINUTES_OF_DAY,
        isForOthers: false,
      });
      return {
        ...{ id, price, description, currency: 'NOK', operator, supplementProducts },
        ...{ passengerType: category.type, passengerTypeName: category.name },
        passengerTypeDescription: category.description,
        passengerTypeShortDescription: category.shortDescription,
        duration: { validFor: days, validForTimeUnit: 'DAYS' },
        ...(contractId && { discountContractId: contractId }),
        ...(contractId && price > 0 && { discountAmount: fullPrice - price }),
      };
    }),
  );
}

interface Search {
  from: { id: string };
  to: { id: string };
  validFrom: string;
  operator: { id: string };
  discountContractId?: string;
  selectedViaZoneIds?: string[];
}

function getStation({ id }: { id: string }): Stop {
  const stop = findStop([{ id }]);
  if (!stop) throw new HttpError(400, 'Holdeplassen finnes ikke');
  return stop;
}

const getKilometres = (from: Stop, to: Stop) => Math.round(getDistance(from, to) / 1000);
const toEnd = ({ name, reference }: Stop) => ({ id: reference.code, name });

function searchTrain(call: Call) {
  const { from: start, to: end, validFrom, discountContractId } = call.body as Search;
  const [from, to] = [getStation(start), getStation(end)];
  if (from === to) return { products: [] };
  const isInOslo = [from, to].some((stop) => findZoneOf('VOVAV', stop) !== undefined);
  const supplements: Supplement[] = [
    { supplementType: 'SEAT_RESERVATION', description: 'Fast sete på toget', price: 300 * ORE_PER_KRONE },
    ...(isInOslo
      ? [{ supplementType: 'ZONE_SUPPLEMENT' as const, description: 'Vovav Sone 1', price: 450 * ORE_PER_KRONE }]
      : []),
  ];
  const kroner = 300 + 50 * getKilometres(from, to);
  const way = { operator: TRAIN, kroner, from: toEnd(from), to: toEnd(to), zones: [], validFrom, supplements };
  const zonesInfoMessage = {
    shortDescription: 'Gjelder bare på toget',
    longDescription: 'Reiser du videre med buss, trikk eller T-bane, trenger du en egen billett for det.',
  };
  const staff = discountContractId && {
    ...{ type: 'EMPLOYEE_DISCOUNT', name: 'Ansatt', share: discountContractId === PRIVATE_CONTRACT ? 0.5 : 0 },
    ...{ shortDescription: 'Ansatt i Tavo', description: 'For ansatte i Tavo.' },
  };
  const products = offerProducts(call, way, passengers);
  return {
    products: [
      ...products.map((product) => ({ ...product, zonesInfoMessage })),
      ...(staff ? offerProducts(call, { ...way, supplements: [] }, [staff], discountContractId) : []),
    ],
  };
}

/** The price of a month in the first zone, and in each further one. */
const [FIRST_ZONE, NEXT_ZONE] = [900, 400];

function searchLocal(call: Call) {
  const { from, to, validFrom, operator, selectedViaZoneIds = [] } = call.body as Search;
  const seller = localOperators.find(({ id }) => id === operator.id);
  if (!seller) throw new HttpError(400, 'Selskapet selger ingen billetter her');
  const filter = operator.id === 'SKYSS' ? 'SKYSS_SEASON_TICKETS' : operator.id;
  const zones = getZones(filter);
  const findIndex = ({ id }: { id: string }) => {
    const stop = findStop([{ id }]);
    const zone = stop ? findZoneOf(filter, stop) : { id };
    return zones.findIndex((one) => zone !== 'any' && one.id === zone?.id);
  };
  const ends = [findIndex(from), findIndex(to)];
  const [first = -1, last = -1] = [...ends].sort();
  if (first < 0) return { products: [] };
  const between = zones.slice(first + 1, last);
  const covered = zones.filter(
    (zone, index) =>
      index === first || index === last || (between.includes(zone) && selectedViaZoneIds.includes(zone.id)),
  );
  const way = {
    operator: seller,
    kroner: FIRST_ZONE + (covered.length - 1) * NEXT_ZONE,
    ...{ from: zones[ends[0] ?? 0] ?? { id: '', name: '' }, to: zones[ends[1] ?? 0] ?? { id: '', name: '' } },
    zones: covered.map(({ name }) => name),
    validFrom,
  };
  const zonesInfoMessage = {
    shortDescription: `Gjelder i ${way.zones.join(', ')}`,
    longDescription: 'Du kan reise så mye du vil i disse sonene så lenge billetten er gyldig.',
  };
  return {
    products: offerProducts(call, way, passengers).map((product) => ({ ...product, zonesInfoMessage })),
    availableViaZones: between.map(({ id, name }) => ({
      ...{ zoneId: id, displayName: name },
      description: `Reiser du gjennom ${name}?`,
    })),
  };
}

function searchBus(call: Call) {
  const [from, to] = [getStation({ id: call.body.from }), getStation({ id: call.body.to })];
  const validFrom = call.world.now().toISOString();
  const way = {
    operator: BUS,
    kroner: 400 + 20 * getKilometres(from, to),
    from: toEnd(from),
    to: toEnd(to),
    validFrom,
  };
  const zoneOf = ({ name, reference }: Stop) => ({ zone: name, stops: [{ busStopId: reference.code, name }] });
  const [fromZone, toZone] = [zoneOf(from), zoneOf(to)];
  const products = from === to ? [] : offerProducts(call, { ...way, zones: [] }, passengers);
  return {
    availableTickets: products.map(({ price, operator, ...product }) => ({
      ...product,
      totalPrice: price,
      ...{ fromZone: fromZone.zone, fromZoneStops: fromZone.stops, toZone: toZone.zone, toZoneStops: toZone.stops },
    })),
  };
}

const PERIOD_TICKETS = '/booking/api/period-ticket';

export const seasonTicketRoutes: Routes = {
  [`GET ${PERIOD_TICKETS}/operators`]: () => ({ json: [TRAIN] }),
  [`GET ${PERIOD_TICKETS}/operators/local`]: () => ({ json: localOperators }),
  [`GET ${PERIOD_TICKETS}/operators/sweden`]: () => ({ json: swedishOperators }),
  [`POST ${PERIOD_TICKETS}/search`]: (call) => {
    const operator = call.body.operator?.id;
    if (operator === 'TRAIN_SWEDEN') return { json: searchTrainSweden(call) };
    return { json: operator === 'TRAIN_NORWAY' ? searchTrain(call) : searchLocal(call) };
  },
  [`POST ${PERIOD_TICKETS}/create-order`]: ({ world, body, userId }) => {
    const { productId, validFrom, supplementProducts } = body;
    return { json: { id: createPeriodOrder(world, productId, userId, { validFrom, supplementProducts }).id } };
  },
  [`POST ${PERIOD_TICKETS}/bus/search`]: (call) => ({ json: searchBus(call) }),
  [`PUT ${PERIOD_TICKETS}/bus/order/:productId`]: ({ world, body, userId, params }) => ({
    json: { id: createPeriodOrder(world, params.productId, userId, { validFrom: body.validFrom }).id },
  }),
};
