import { randomUUID } from 'node:crypto';
import { ORE_PER_KRONE } from '../orders/journeyPrices.ts';
import { createPeriodOrder, describeDays, offerProduct } from '../orders/periodSales.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { VALID_MONTHS } from '../tickets/flexTickets.ts';
import { findStop } from '../travel/references.ts';
import { getDistance } from '../travel/stops.ts';

const DAY = 24 * 60;

const passengers = [
  { type: 'ADULT', name: 'Voksen', share: 1, description: 'Alle fra og med 20 år.' },
  { type: 'STUDENT', name: 'Student', share: 0.8, description: 'Studenter med gyldig studentbevis.' },
  { type: 'YOUTH', name: 'Ungdom', share: 0.7, description: 'Alle til og med 19 år.' },
];

const OPERATOR = { id: 'TAVO_TOG', name: 'Tavo', description: 'tog i Sverige', modes: ['TRAIN'] };

/** One end of a journey, in the format of season tickets. */
interface End {
  id: string;
  name?: string;
}

/** A number of rides or days. `share` multiplies the price of a single ride. */
interface Pack {
  rides?: number;
  days: number;
  share: number;
  description: string;
  duration: { validFor: number; validForTimeUnit: string };
}

const HALF_A_YEAR = { days: 183, duration: { validFor: VALID_MONTHS, validForTimeUnit: 'MONTHS' } };

/** The more rides, the cheaper each of them. */
const flexPacks: Pack[] = [
  { ...HALF_A_YEAR, rides: 10, share: 10, description: '10 reiser' },
  { ...HALF_A_YEAR, rides: 20, share: 18, description: '20 reiser' },
  { ...HALF_A_YEAR, rides: 40, share: 32, description: '40 reiser' },
];
/** A month costs as much as sixteen rides. */
const seasonPacks: Pack[] = [7, 30, 365].map((days) => ({
  days,
  share: { 7: 6, 30: 16 }[days] ?? 160,
  description: `${days}-dagersbillett`,
  duration: { validFor: days, validForTimeUnit: 'DAYS' },
}));

const getStop = ({ id }: End) => findStop([{ id: id.replace(/^[A-Z_]+:/, '') }]);

/** The price of one ride, rounded to 5 kronor. */
const getKronorPerRide = (metres: number) => Math.round((32 + metres / 1000) / 5) * 5;

/** Offers every pack for every passenger type. */
function offerPacks(call: Call, packs: Pack[], start: End, end: End, validFrom: string) {
  const [from, to] = [getStop(start), getStop(end)];
  if (!from || !to) throw new HttpError(400, 'Holdeplassen finnes ikke');
  if (from === to) return [];
  const kronor = getKronorPerRide(getDistance(from, to));
  return passengers.flatMap((passenger) =>
    packs.map(({ rides, days, share, description, duration }) => {
      const price = Math.round(kronor * share * passenger.share) * ORE_PER_KRONE;
      const detail = {
        ...{ passengerType: passenger.type, passengerCategory: passenger.name },
        ...{ productDescription: description, amountInOere: price, discountInfos: null },
      };
      const product = {
        id: randomUUID(),
        ...{ operator: OPERATOR.id, operatorName: OPERATOR.name, description, validFrom },
        durationDetails: describeDays(days),
        zoneData: { description: '', from: from.name, to: to.name, fromId: start.id, toId: end.id },
        priceOptions: [{ amountInOere: price, details: [detail] }],
      };
      offerProduct(call, {
        ...{ product, minutes: days * DAY, isForOthers: false, currency: 'SEK' },
        ...(rides !== undefined && { rides }),
      });
      return {
        ...{ id: product.id, price, description, duration, currency: 'SEK', operator: OPERATOR },
        ...{ passengerType: passenger.type, passengerTypeName: passenger.name },
        passengerTypeDescription: passenger.description,
      };
    }),
  );
}

/** Season tickets for trains in Sweden. */
export const searchTrainSweden = (call: Call) => ({
  products: offerPacks(call, seasonPacks, call.body.from, call.body.to, call.body.validFrom),
});

export const swedishOperators = {
  operators: [{ id: 'TRAIN_SWEDEN', name: 'Tavo', description: 'tog i Sverige', modes: ['TRAIN'] }],
};

/** Tickets for a number of rides between two Swedish stations. */
export const flexTicketSalesRoutes: Routes = {
  'POST /booking/api/flex-ticket/search': (call) => ({
    json: { products: offerPacks(call, flexPacks, { id: call.body.from }, { id: call.body.to }, call.body.validFrom) },
  }),
  'POST /booking/api/flex-ticket/create-order': ({ world, body, userId }) => {
    if (!userId) throw new HttpError(401, 'Logg inn først');
    if (!body.saleSource) throw new HttpError(400, 'saleSource is needed');
    return { json: { id: createPeriodOrder(world, body.productId, userId, { validFrom: body.validFrom }).id } };
  },
};
