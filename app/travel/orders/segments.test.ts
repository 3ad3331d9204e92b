import { fakeNetwork } from '../../testing/fakeNetwork';
import type { SegmentOffers } from '../offers/SegmentOffers';
import { checkThatPriceConfigurationExistAndReturnCheapest } from './cheapestPriceConfiguration';
import type { BookedSegment } from './journeyRecords';
import { getTotalPriceWithFromString, segmentIsActionable } from './segments';

const toConfigurations = (prices: string) =>
  prices
    .split(' ')
    .filter(Boolean)
    .map((text) => {
      const [, id, value, mark] = /^(\w\d)=(\d+)(!?)$/.exec(text) ?? [];
      return { id, totalPrice: { value: Number(value), currency: 'NOK' }, soldOut: mark === '!' };
    }) as SegmentOffers['priceConfigurations'];

test.each([
  ['a1=249 a2=199 a3=199', 'a2'],
  ['a1=199! a2=249 a3=249', 'a2'],
  ['a1=249! a2=199!', 'a2'],
])('finds the cheapest ticket on sale in %s: %s', (prices, id) => {
  const priceConfigurations = toConfigurations(prices);
  const before = [...priceConfigurations];
  expect(checkThatPriceConfigurationExistAndReturnCheapest({ priceConfigurations }).id).toBe(id);
  expect(priceConfigurations).toEqual(before);
});

test('throws and logs an error if a segment has no tickets', async () => {
  const network = fakeNetwork();
  expect(() => checkThatPriceConfigurationExistAndReturnCheapest({ priceConfigurations: [] })).toThrow(
    'Empty PriceConfigurations',
  );
  await network.settle();
  expect(network.logs).toMatchObject([{ source: 'Enkeltbillett', message: 'Empty PriceConfigurations' }]);
});

test.each([
  ['one ticket, one place', 'a1=199', [{}], false],
  ['two tickets', 'a1=199 a2=249', [{}], true],
  ['two places', 'a1=199', [{}, {}], true],
  ['a seat map', 'a1=199', [{ seatChoosing: { seatMapAvailable: true } }], true],
])('whether a segment offers a choice: %s', (_name, prices, availableAccommodations, isActionable) => {
  const segment = { legs: [{ availableAccommodations }] } as unknown as BookedSegment;
  expect(segmentIsActionable({ priceConfigurations: toConfigurations(prices) }, segment)).toBe(isActionable);
  expect(segmentIsActionable(undefined, segment)).toBe(false);
});

test('puts “fra” before a price, but not before an empty text', () => {
  expect([getTotalPriceWithFromString(true, '199 kr'), getTotalPriceWithFromString(true, '')]).toEqual([
    'fra 199 kr',
    '',
  ]);
});
