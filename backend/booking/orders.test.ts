/** @jest-environment node */
import { BookingDetailsDecoder } from '../../app/travel/orders/orderRecords.ts';
import { createWorld } from '../createWorld.ts';
import { getPeriods } from '../discounts/stepfare.ts';
import { getSales } from '../orders/orderStore.ts';
import { type Answer, HttpError, type Routes } from '../router.ts';
import type { ScenarioName } from '../scenarios.ts';
import { searchRoutes } from '../travel/search.ts';
import { getStop } from '../travel/stops.ts';
import { offerRoutes } from './offers.ts';
import { orderRoutes } from './orders.ts';

// Decoders use this logger, which needs a phone.
jest.mock('../../app/core/logging/remoteLogger.ts', () => ({}));

const routes: Routes = { ...searchRoutes, ...offerRoutes, ...orderRoutes };
const ORDER = '/booking/api/v2/orders/:id';
const KARI = '100001';
const adult = { age: null, categories: [] };

const toPlace = (key: string) => {
  const { latitude, longitude, reference } = getStop(key);
  return { latitude, longitude, externalReferences: [{ id: reference.code, origin: reference.origin }] };
};

function begin(scenario: ScenarioName = 'fixedPrices') {
  const world = createWorld(new Date('2026-12-22T09:00:00Z'), scenario);
  // biome-ignore lint/suspicious/noExplicitAny: each answer has a form of its own
  const call = (route: string, body: object = {}, id = '', userId: string | undefined = KARI): any => {
    const request = { headers: {} };
    const handler = routes[route];
    if (!handler) throw new Error(`Nothing is served at ${route}`);
    return (handler({ world, body, params: { id }, userId, request } as never) as Answer).json;
  };
  const findOffer = (
    from: string,
    to: string,
    passengers: object[] = [adult],
    addons: object[] = [],
    date = '2026-12-23T05:00:00+01:00',
  ) => {
    const search = { from: toPlace(from), to: toPlace(to), date, filter: {} };
    const [itinerary] = call('POST /itinerary/api/travel-planner/search', search).suggestions;
    return call('POST /booking/api/offer', { itineraryIds: [itinerary.id], passengers, addons }).itineraryOffers[0];
  };
  /** Orders the cheapest tickets. Every answer must be one that the app can read. */
  const order = (offers: { segmentOffers: { priceConfigurations: { id: string }[] }[] }[]) => {
    const offerIds = offers.flatMap(({ segmentOffers }) =>
      segmentOffers.map(({ priceConfigurations }) => priceConfigurations[0]?.id),
    );
    const { id } = call('POST /booking/api/v2/orders', { offerIds });
    return {
      id,
      read: () => call(`GET ${ORDER}`, {}, id),
      change: (what: string, body?: object) => {
        const answer = call(`POST ${ORDER}/${what}`, body, id);
        expect(BookingDetailsDecoder.decode(answer)).toMatchObject({ isOk: true });
        return answer;
      },
    };
  };
  return { world, call, findOffer, order };
}

const failureOf = (call: () => unknown) => {
  try {
    call();
  } catch (error) {
    if (error instanceof HttpError) return error.answer;
    throw error;
  }
  throw new Error('It should have failed');
};

test('the order’s total follows each change of tickets and places', () => {
  const { findOffer, order } = begin();
  const offer = findOffer('OSL', 'BRG', [adult, adult]);
  const { read, change } = order([offer]);
  expect(BookingDetailsDecoder.decode(read())).toMatchObject({ isOk: true });
  expect(read().order.totalPrice).toMatchObject({ value: 29800, currency: 'NOK' });
  const [{ id: segmentId, groups, legIds }] = offer.segmentOffers;
  const possiblePriceConfigurationIds = groups[1].priceConfigurationIds;
  const booked = change('book-price-configurations', { possiblePriceConfigurationIds, chosenAccommodations: [] });
  expect(booked.order.totalPrice.value).toBe(39800);
  const place = { segmentId, legId: legIds[0], accommodationType: 'BRENK_KOMFORT' };
  // The price shown beside a place is what the order's total rises by.
  expect(groups[1].legsInGroup[0].availableAccommodations[1].price.value).toBe(10000);
  const { order: sale, journeys } = change('change-accommodation', place);
  expect(sale.totalPrice.value).toBe(49800);
  expect(sale.items.map(({ price }: { price: { value: number } }) => price.value)).toEqual([19900, 19900, 5000, 5000]);
  expect(journeys[0].segments[0].legs[0].seats).toHaveLength(2);
  expect(change('book-itinerary').order.totalPrice.value).toBe(49800);
});

test('takes off the traveller’s discount, and also gives the price without it', () => {
  const { world, findOffer, order } = begin('discounts');
  for (const period of getPeriods(world)) period.isHere = true;
  for (const [to, type, percentage, ticket] of [
    ['LIL', 'REIS', 20, 0],
    ['HAM', 'STEPFARE_OSTLANDET', 10, 1],
  ] as const) {
    const offer = findOffer('OSL', to);
    const [segment] = offer.segmentOffers;
    const configuration = segment.priceConfigurations[ticket];
    expect(configuration.discountInfos).toMatchObject([{ discountType: type, discountPercentage: percentage }]);
    const bought = { ...offer, segmentOffers: [{ ...segment, priceConfigurations: [configuration] }] };
    const { totalPrice, items } = order([bought]).read().order;
    expect(totalPrice.value).toBe(configuration.totalPrice.value);
    expect(items[0].price.value / items[0].priceWithoutDiscount.value).toBeCloseTo(1 - percentage / 100, 2);
  }
});

test('charges for each add-on and compartment, and refuses more than there are', () => {
  const { findOffer, order } = begin();
  const bus = order([findOffer('BBS', 'HAU')]);
  const [segment] = bus.read().journeys[0].segments;
  const leg = { segmentId: segment.id, legId: segment.legs[0].originalLeg.id };
  const bicycles = (quantity: number) => ({ ...leg, addons: [{ id: '139', quantity }] });
  const changed = bus.change('update-addon-on-leg', bicycles(2));
  expect(changed.order.totalPrice.value).toBe(24900);
  expect(changed.order.items.at(-1)).toMatchObject({ name: '2 Sykkelplass', price: { value: 10000 } });
  expect(failureOf(() => bus.change('update-addon-on-leg', bicycles(5))).status).toBe(409);
  expect(bus.change('update-addon-on-leg', { ...leg, addons: [] }).order.totalPrice.value).toBe(14900);

  const night = order([findOffer('OSL', 'BRG', [adult], [], '2026-12-23T22:00:00+01:00')]);
  const [{ id: segmentId, legs }] = night.read().journeys[0].segments;
  const legId = legs[0].originalLeg.id;
  const compartments = (numberOfSleepingCompartments: number) => ({
    ...{ segmentId, legId, accommodationType: 'SLEEP', numberOfSleepingCompartments },
    selectedOptions: [{ optionType: 'PLACEMENT_ORIENTATION_SLEEP', selectedType: 'LOWER_BED' }],
  });
  const { journeys, order: sale } = night.change('change-accommodation', compartments(2));
  expect(sale.totalPrice.value).toBe(14900 + 2 * 95000);
  expect(journeys[0].segments[0].legs[0].selectedAccommodation).toMatchObject({
    selectedQuantity: 2,
    availablePlaceSelections: [{ selectedPlace: { type: 'LOWER_BED' } }],
  });
  expect(failureOf(() => night.change('change-accommodation', compartments(4))).status).toBe(409);
});

test('puts both ways of a round trip into one order, and asks for the traveller’s name on a bus', () => {
  const { findOffer, order } = begin();
  const { change, read } = order([findOffer('BBS', 'STV'), findOffer('STV', 'BBS')]);
  expect(read()).toMatchObject({ origin: 'TURNIT', travellerInformationRules: { requiredNameMainTraveller: true } });
  expect(read().journeys).toHaveLength(2);
  const travellers = [{ id: 'traveller-1', fullName: 'Kari Nordmann', email: 'kari@example.com' }];
  expect(change('traveller-information', { travellers }).travellers).toMatchObject([
    { id: 'traveller-1', fullName: 'Kari Nordmann', mainTraveller: true },
  ]);
});

test('asks for the details of a wheelchair', () => {
  const { findOffer, order } = begin();
  const { read } = order([findOffer('OSL', 'BRG', [adult], [{ type: 'wheelchair', numberToBuy: 1 }])]);
  expect(BookingDetailsDecoder.decode(read())).toMatchObject({ isOk: true });
  expect(read().travellerInformationRules.requiredWheelchairTraveller.wheelchairSizes).toHaveLength(2);
});

test('refuses sold-out tickets, also when reserving, and applies a changed price', () => {
  const soldOut = { status: 409, json: { message: 'Avgangen er utsolgt' } };
  const early = begin('soldOut');
  expect(failureOf(() => early.order([early.findOffer('OSL', 'BRG')]))).toEqual(soldOut);
  const late = begin('soldOutAtTheEnd');
  expect(failureOf(() => late.order([late.findOffer('OSL', 'BRG')]).change('book-itinerary'))).toEqual(soldOut);
  const dearer = begin('priceChange');
  const { change } = dearer.order([dearer.findOffer('OSL', 'BRG')]);
  expect([change('book-itinerary'), change('book-itinerary')].map(({ order }) => order.totalPrice.value)).toEqual([
    27900, 27900,
  ]);
});

test('shows an order only to its owner, lets unpaid orders expire, and never deletes paid ones', () => {
  const { world, call, findOffer, order } = begin();
  const { id, change } = order([findOffer('OSL', 'BRG')]);
  const { orders, refusedDeletions } = getSales(world);
  const known = orders.get(id);
  if (!known) throw new Error('There is no order');
  expect(failureOf(() => call(`GET ${ORDER}`, {}, id, '100002')).status).toBe(404);
  const { expires } = known;
  known.expires = new Date(0);
  expect(failureOf(() => change('book-itinerary')).status).toBe(410);
  expect(call(`GET ${ORDER}/status`, {}, id)).toEqual({ status: 'EXPIRED' });
  Object.assign(known, { expires, status: 'PAID' });
  expect(failureOf(() => call(`DELETE ${ORDER}`, {}, id)).status).toBe(409);
  expect([known.status, refusedDeletions]).toEqual(['PAID', [id]]);
});
