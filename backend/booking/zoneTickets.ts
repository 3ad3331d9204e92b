import { randomUUID } from 'node:crypto';
import { getRollingDiscounts } from '../discounts/rollingDiscounts.ts';
import { getZones } from '../location/zones.ts';
import { applyDiscounts, type EarnedDiscount, getSum, ORE_PER_KRONE } from '../orders/journeyPrices.ts';
import { createPeriodOrder, offerProduct, type PricedPassenger } from '../orders/periodSales.ts';
import { type Call, HttpError, type Routes } from '../router.ts';

/** These operators sell season tickets too. */
export const localOperators = [
  {
    ...{ id: 'VOVAV', name: 'Vovav', description: 'kollektivtrafikk i Oslo og Akershus' },
    longDescription: 'Buss, trikk, T-bane, båt og tog i Oslo og Akershus.',
    infoMessage: 'Du kan bytte så mange ganger du vil så lenge billetten er gyldig.',
    modes: ['BUS', 'TRAIN', 'TRAM', 'FERRY', 'METRO'],
  },
  {
    ...{ id: 'SKYSS', name: 'Skyss', description: 'kollektivtrafikk i Vestland' },
    longDescription: 'Buss, bybane og båt i Bergen og resten av Vestland.',
    modes: ['BUS', 'TRAM', 'FERRY'],
  },
  {
    ...{ id: 'KOLUMBUS', name: 'Kolumbus', description: 'kollektivtrafikk i Rogaland' },
    longDescription: 'Buss, båt og tog på Nord-Jæren og i resten av Rogaland.',
    modes: ['BUS', 'TRAIN', 'FERRY'],
  },
  {
    ...{ id: 'BRAKAR', name: 'Brakar', description: 'kollektivtrafikk i Buskerud' },
    longDescription: 'Buss i Drammen, Kongsberg og resten av Buskerud.',
    modes: ['BUS'],
  },
];

const categories = [
  {
    ...{ type: 'ADULT', categoryName: 'Voksen', kroner: 42 },
    shortDescription: 'Fra 18 år',
    description: 'Alle fra og med 18 år.',
  },
  {
    ...{ type: 'CHILD', categoryName: 'Barn', kroner: 21 },
    shortDescription: '6–17 år',
    description: 'Barn fra og med 6 til og med 17 år. Barn under 6 år reiser gratis.',
  },
  {
    ...{ type: 'SENIOR_CITIZEN', categoryName: 'Honnør', kroner: 21 },
    shortDescription: 'Fra 67 år',
    description: 'Alle fra og med 67 år, og deg som har honnørkort.',
  },
];

const EXTRA_ZONE = 20;
const MINUTES = 60;

interface Search {
  operator: string;
  fromPlace: { zoneNsrCode: string };
  toPlace: { zoneNsrCode: string };
  validFrom: string;
  passengers?: { type: string }[];
  selectedViaZoneIds?: string[];
  isTicketForOthers?: boolean;
}

const toFilter = (operator: string) => (operator === 'SKYSS' ? 'SKYSS_ZONE_TICKETS' : operator);

/** The zones at both ends of the route, and the one between them if it was chosen. */
export function findZones({ operator, fromPlace, toPlace, selectedViaZoneIds = [] }: Search) {
  const zones = getZones(toFilter(operator));
  const at = (id: string) => zones.findIndex((zone) => zone.id === id);
  const [first = -1, last = -1] = [at(fromPlace.zoneNsrCode), at(toPlace.zoneNsrCode)].sort();
  if (first < 0) return undefined;
  const between = zones.slice(first + 1, last);
  const covered = zones.filter(
    (zone, index) =>
      index === first || index === last || (between.includes(zone) && selectedViaZoneIds.includes(zone.id)),
  );
  return { from: zones[at(fromPlace.zoneNsrCode)], to: zones[at(toPlace.zoneNsrCode)], between, covered };
}

function priceTicket(search: Search, zones: number, discounts: EarnedDiscount[]): PricedPassenger[] {
  const passengers = search.passengers ?? [{ type: 'ADULT' }];
  return passengers.map(({ type }) => {
    const category = categories.find((one) => one.type === type);
    if (!category) throw new HttpError(400, 'Billetten selges ikke til alle disse reisende');
    return {
      passengerType: type,
      passengerCategory: category.categoryName,
      productDescription: 'Enkeltbillett',
      amountInOere: applyDiscounts((category.kroner + (zones - 1) * EXTRA_ZONE) * ORE_PER_KRONE, discounts),
      discountInfos: discounts,
    };
  });
}

function searchSingleTicket(call: Call) {
  const { world, body, userId } = call;
  const search = body as Search;
  const operator = localOperators.find(({ id }) => id === search.operator);
  if (!operator) throw new HttpError(400, 'Selskapet selger ingen billetter her');
  const way = findZones(search);
  const details = priceTicket(search, way?.covered.length ?? 1, getRollingDiscounts(world, userId, operator.id));
  const product = way && {
    id: randomUUID(),
    operator: operator.id,
    operatorName: operator.name,
    description: 'Enkeltbillett',
    validFrom: search.validFrom,
    durationDetails: { duration: 'HOUR', durationInMinutes: MINUTES },
    zoneData: {
      description: way.covered.map(({ name }) => name).join(', '),
      ...{ from: way.from?.name ?? '', to: way.to?.name ?? '' },
      ...{ fromId: way.from?.id ?? '', toId: way.to?.id ?? '' },
    },
    localOperatorPlaceData: { from: search.fromPlace, to: search.toPlace },
    supplementProducts: [],
    priceOptions: [{ amountInOere: getSum(details.map(({ amountInOere }) => amountInOere)), details }],
  };
  const isForOthers = search.isTicketForOthers === true;
  return {
    products: product ? [offerProduct(call, { product, minutes: MINUTES, isForOthers })] : [],
    passengerInformation: {
      passengers: details.map(({ passengerType: type }) => ({ type })),
      passengerCategories: categories.map(({ kroner, ...category }) => category),
      attachmentsToPassengerInfoPage: [
        { title: 'Legitimasjon', text: 'Ta med legitimasjon når du reiser med rabatt.' },
      ],
    },
    availableViaZones: (way?.between ?? []).map(({ id, name }) => ({
      zoneId: id,
      displayName: name,
      description: `Reiser du gjennom ${name}?`,
    })),
  };
}

const LOCAL_OPERATORS = '/booking/api/local-operators';

export const zoneTicketRoutes: Routes = {
  [`GET ${LOCAL_OPERATORS}/active-operators`]: () => ({
    json: { operatorSelectionInfoMessage: 'Velg selskapet du skal reise med.', operators: localOperators },
  }),
  [`POST ${LOCAL_OPERATORS}/search/single-ticket`]: (call) => ({ json: searchSingleTicket(call) }),
  [`POST ${LOCAL_OPERATORS}/create-order`]: ({ world, body, userId }) => ({
    json: { id: createPeriodOrder(world, body.periodTicketSelections?.[0]?.id, userId).id },
  }),
};
