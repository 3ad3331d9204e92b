import type { ConnectedSegmentOffer } from '../../../../travel/offers/SegmentOffers';
import {
  filterOutConfigurationsIfSelectionIsForced,
  getCheapestPriceStringForPriceConfigurationGroup,
  getDisplayPlusPrice,
  getPriceForPriceConfiguration,
  getTenMessage,
} from './priceConfigurationPrices';

const kroner = (value: number) => ({ value: value * 100, currency: 'NOK' as const });
const ticket = (id: string, value: number) => ({ id, totalPrice: kroner(value) });
const chosen = (...ids: string[]) => ({ segments: ids.map((id) => ({ priceConfiguration: { id } })) });

interface Entry {
  price: number;
  usual?: number;
  forced?: boolean;
  description?: string;
}

const connect = (entries: Record<string, Entry>): ConnectedSegmentOffer => ({
  price: kroner(0),
  connectedPriceConfigurations: Object.entries(entries).map(([id, { price, usual, forced = false, description }]) => ({
    ...{ id, price: kroner(price), forced },
    ...(usual !== undefined && { priceWithoutDiscount: kroner(usual) }),
    ...(description && { description }),
  })),
});

const read = (text = '') => text.replaceAll('\u00a0', ' ');

test.each([
  [249, false, '+ 50 kr'],
  [199, false, '+ 0 kr'],
  [149, false, '149 kr'],
  [199, true, '199 kr'],
])('with a ticket for 199 kr selected, one for %i kr (active: %s) shows %s', (value, isActive, text) => {
  expect(read(getDisplayPlusPrice(kroner(value), kroner(199), isActive))).toBe(text);
});

test('from the second segment on, the first matching connected offer sets the price', () => {
  const offers = [connect({ x: { price: 1 }, b: { price: 2 } }), connect({ a: { price: 149 }, b: { price: 119 } })];
  const getPrice = (id: string, journey: ReturnType<typeof chosen>, index: number) =>
    getPriceForPriceConfiguration(ticket(id, 149), offers, journey, index).value / 100;
  expect(getPrice('b', chosen('a', 'b'), 1)).toBe(119);
  expect(getPrice('b', chosen('c', 'b'), 1)).toBe(149);
  expect(getPrice('x', chosen('x'), 0)).toBe(149);
});

test('later segments compare prices within the connected offer', () => {
  const offers = [connect({ a: { price: 1 }, b: { price: 149 }, c: { price: 209 } })];
  const [held, other] = [ticket('b', 199), ticket('c', 249)].map((one) =>
    getPriceForPriceConfiguration(one, offers, chosen('a', 'b'), 1),
  );
  expect(read(getDisplayPlusPrice(other ?? kroner(0), held, false))).toBe('+ 60 kr');
});

describe('ticket groups that the choice on the previous segment leaves', () => {
  const groups = [{ priceConfigurationIds: ['b', 'b2'] }, { priceConfigurationIds: ['c'] }];
  const forced = connect({ a: { price: 1 }, b: { price: 1, forced: true } });
  test.each([
    ['a forced ticket alone', [forced], 'a', [{ priceConfigurationIds: ['b'] }]],
    ['all without a chain', [forced], 'z', groups],
    ['all when the next is free', [connect({ a: { price: 1 }, b: { price: 1 } })], 'a', groups],
    ['all after the end of a chain', [connect({ a: { price: 1 } })], 'a', groups],
    ['all when no group has it', [connect({ a: { price: 1 }, q: { price: 1, forced: true } })], 'a', groups],
  ])('%s', (_, offers, first, expected) => {
    expect(filterOutConfigurationsIfSelectionIsForced(groups, offers, chosen(first, 'c'), 1)).toEqual(expected);
    expect(filterOutConfigurationsIfSelectionIsForced(groups, offers, chosen(first), 0)).toBe(groups);
  });
});

test('a group shows the price of its cheapest ticket, or that it is sold out', () => {
  const getText = (prices: number[], isSoldOut = false) =>
    getCheapestPriceStringForPriceConfigurationGroup(
      prices.map((price) => ticket(String(price), price)),
      [],
      chosen('a'),
      0,
      isSoldOut,
    );
  expect([[249, 199], [199], []].map((prices) => read(getText(prices)))).toEqual(['fra 199 kr', '199 kr', '']);
  expect(getText([199], true)).toBe('Utsolgt');
});

test('shows the discount message with the largest saving', () => {
  const offers = [
    connect({ a: { price: 90, usual: 100, description: 'Spar 10' } }),
    connect({ b: { price: 70, usual: 100, description: 'Spar 30' } }),
    connect({ c: { price: 1, description: 'Uten førpris' } }),
  ];
  const getMessage = (...ids: string[]) =>
    getTenMessage(
      ids.map((id) => ({ id })),
      offers,
      chosen(),
      0,
    );
  expect(getMessage('a', 'b')).toBe('Spar 30');
  expect(getMessage('c', 'b')).toBe('Uten førpris');
  expect(getMessage('d')).toBeUndefined();
});
